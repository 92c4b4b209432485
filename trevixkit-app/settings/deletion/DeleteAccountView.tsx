/*
 * Spells out what is lost with the account and lets it be deleted once every loss has been
 * accepted. The texts come from two lists in SettingConstants: one is drawn as plain bullet
 * points, the other as check boxes. Ticks go to the view model and return as `indexCheckedBox`,
 * which decides whether the button can be pressed. The press itself is handled by the view model,
 * which also sends a member without a confirmed password to the password page.
 */
import { ContentView } from "framework";
import { ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { CheckBoxListView, TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { type DeleteAccountState, DeleteAccountViewModel } from "./DeleteAccountViewModel";

/** What the member loses with the account, and the button that deletes it. */
export class DeleteAccountView extends ContentView<
  object,
  DeleteAccountState,
  DeleteAccountViewModel,
  DeleteAccountViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new DeleteAccountViewModel(this), new DeleteAccountViewStyle(this));
  }

  /**
   * The bullet is mere decoration: screen readers skip it, and it keeps its size when the system's
   * text is enlarged. Each feature's translation key also serves as its React key, so the list
   * must not hold a key twice.
   */
  render() {
    const { binding, style } = this;
    // The button compares the number of ticked boxes with the number of texts: with three texts,
    // two ticks keep it disabled and the third enables it. If the list is empty, 0 equals 0 and
    // the button is enabled from the start.
    const { indexCheckedBox, isLoading } = this.state;
    return (
      <View style={style.page}>
        <PageHeaderView
          back
          translation="delete.account.header"
          onPress={() => binding.navigateToPrevious()}
        />
        <HeaderBorder />
        <ScrollView contentContainerStyle={style.content}>
          <TranslationView style={style.title}>delete.account.lost.feature.title</TranslationView>
          {SettingConstants.DELETE_ACCOUNT_LOST_FEATURES.map((key) => (
            <View key={key} style={style.feature}>
              <Text aria-hidden allowFontScaling={false} style={style.bullet}>
                ⬤
              </Text>
              <TranslationView style={style.text}>{key}</TranslationView>
            </View>
          ))}
          <TranslationView style={style.title}>delete.account.accept.lost.data</TranslationView>
          <CheckBoxListView
            isText
            data={binding.getCheckBoxData()}
            textStyle={style.text}
            color={ColorConstants.COLOR_APP}
            OnClickedValue={(ticked) => binding.onCheckBoxPress(ticked)}
          />
          <GenericButtonView
            title={binding.translate("delete.account")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            isLoading={isLoading}
            isDisabled={indexCheckedBox.length !== SettingConstants.DELETE_ACCOUNT_LOST_DATA.length}
            onPress={() => binding.onPressDeleteAccount()}
            style={style.button}
          />
        </ScrollView>
      </View>
    );
  }
}

class DeleteAccountViewStyle extends SettingsPageStyle {
  content: ViewStyle = { gap: 10, paddingHorizontal: 20, paddingBottom: 50 };
  /**
   * The margin adds to the content's gap of 10, so a title stands 35 points below what comes
   * before it. The first title has nothing above it and gets 25.
   */
  title: TextStyle = { ...kitText("BOLD", 16), marginTop: 25 };
  feature: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 12 };
  bullet: TextStyle = { color: ColorConstants.DELETE_PROFILE_COLOR_TEXT, fontSize: 10 };
  /**
   * In a row, React Native does not shrink a text by default. With `flexShrink` a long feature
   * wraps beside its bullet and does not run past the edge.
   */
  text: TextStyle = { ...kitText("REGULAR", 15), flexShrink: 1 };
  button: ViewStyle = { marginTop: 25 };
}
