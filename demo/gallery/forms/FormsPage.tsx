/*
 * Shows the kit's form fields and lets a button switch them between two looks. The look lives in
 * global settings of the kit; the state here holds a flag that mirrors it and serves as the key of
 * the whole form. Switching writes the settings first and then changes the flag, which throws the
 * old fields away and makes new ones. The sample consents are registered before anything is drawn,
 * because the consent form looks them up.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ManagersConstants, SwitchTypes } from "platform-client";
import { ScrollView, StyleSheet, View } from "react-native";
import { GenericButtonView } from "../../../trevixkit-app/Common/Buttons/GenericButtonView";
import { FormTextInput } from "../../../trevixkit-app/Common/Forms/FormTextInput";
import { OrSeparator } from "../../../trevixkit-app/Common/Forms/OrSeparator";
import { PageTitle } from "../../../trevixkit-app/Common/Forms/PageTitle";
import { SwitchBar } from "../../../trevixkit-app/Common/Forms/SwitchBar";
import { SwitchField } from "../../../trevixkit-app/Common/Forms/SwitchField";
import { TextWithLink } from "../../../trevixkit-app/Common/Forms/TextWithLink";
import { RenderConstants } from "../../../trevixkit-app/Common/Registries/RenderConstants";
import { SettingConstants } from "../../../trevixkit-app/Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../../trevixkit-app/Common/Registries/TrevixKitVersionType";
import { ConsentsForm } from "./ConsentsForm";
import { SampleConsents } from "./SampleConsents";
import { SignUpForm } from "./SignUpForm";

interface FormsState {
  isOtherLook: boolean;
  /**
   * Shared by the code fields and the switch field. It is kept here, above the keyed part, so it
   * outlives a change of look.
   */
  text: string;
  /**
   * The label of the chosen day; undefined, and so none selected, until one is pressed.
   */
  unit?: string;
}

const { VERSION_ONE, VERSION_TWO } = TrevixKitVersionType;
/**
 * Objects with a label, as SwitchBar takes them. The choice is stored as the label itself, so the
 * labels have to differ.
 */
const DAYS = ["Lu", "Ma", "Me", "Je", "Ve", "Sa", "Di"].map((label) => ({ label }));

/** The fields of the kit's forms, in the two looks that a host can choose. */
export class FormsPage extends ContentView<object, FormsState> {
  constructor(props: object) {
    super(props);
    // Has to happen before the first render: ConsentsForm resolves this manager while it is being
    // constructed.
    Application.current.register(ManagersConstants.GDPR_MANAGER, new SampleConsents());
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { isOtherLook: false, text: "" };
  }

  /**
   * The key goes from "false" to "true" with the look, so React mounts everything below it again.
   * What the fields hold in their own state is lost; the ticks survive, because they sit on the
   * consent objects of the manager. The button's title is read from the settings and names the
   * look now in use.
   */
  render() {
    const { isOtherLook } = this.state;
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        {/* Styles read the settings when they are made: another look needs new fields. */}
        <View key={String(isOtherLook)}>
          <View style={styles.content}>
            <PageTitle title="register.title" back onBackPress={() => this.binding.navigateToPrevious()} />
            <SignUpForm />
            <OrSeparator translation="generic.or" />
            {this.variants()}
            <TextWithLink
              translation="register.bottombar.description"
              translationTouchable="register.bottombar.description.clickable"
              onPress={() => this.binding.navigateToPrevious()}
            />
            <GenericButtonView
              title={`VERSION ${SettingConstants.VERSION}`}
              reverse
              onPress={() => this.changeLook()}
            />
          </View>
          <ConsentsForm />
        </View>
      </ScrollView>
    );
  }

  /**
   * Draws the fields that differ by their props: a code with and without a title, a disabled
   * address, and the two switches. The disabled one has a fixed value and a handler that does
   * nothing.
   */
  private variants() {
    const { text, unit } = this.state;
    // Spread into both code fields and used by the switch field, so typing in one of them changes
    // all three. The limit of 4 characters is set on the first field alone.
    const typed = { value: text, onChangeText: (text: string) => this.setState({ text }) };
    return (
      <>
        <FormTextInput type="code" maxLength={4} aria-label="Code" {...typed} />
        <FormTextInput type="code" title="generic.code.title" {...typed} />
        <FormTextInput
          type="email"
          title="generic.email.title"
          value="emma@example.be"
          disable
          onChangeText={() => {}}
        />
        <SwitchField switchType={SwitchTypes.CODE} valueText={text} handleChangeText={typed.onChangeText} />
        <SwitchBar allLabels={DAYS} selectedLabel={unit} changeLabel={(unit) => this.setState({ unit })} />
      </>
    );
  }

  /**
   * The settings are plain fields whose change draws nothing by itself, so setState comes last:
   * the new fields are made after all three are written. In the other order the step would rest on
   * React delaying the render.
   */
  private changeLook() {
    const isOtherLook = !this.state.isOtherLook;
    // The three settings change together: the other look is version two with "SPACE" and "up", the
    // first one version one with "COLLAPSE" and "center".
    SettingConstants.VERSION = isOtherLook ? VERSION_TWO : VERSION_ONE;
    RenderConstants.SWITCH_STYLE = isOtherLook ? "SPACE" : "COLLAPSE";
    RenderConstants.OR_SEPARATION_POSITION = isOtherLook ? "up" : "center";
    this.setState({ isOtherLook });
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { padding: 20, gap: 12 },
});
