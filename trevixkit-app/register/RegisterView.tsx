/*
 * Draws registration as a single form with its own submit button, plus a second panel for consents
 * when the view model has an optinManager. Typing, ticks and clicks go to RegisterViewModel, which
 * checks the form and either marks what is missing, turns the pager or sends the registration. The
 * view reads page, focus and error marks from the state, so the state and the pager must move
 * together, which the view model's turnTo sees to.
 */
import { GDPRType } from "platform-client";
import { View } from "react-native";
import { CheckBoxListView } from "velmora-ui";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { InputErrorLine } from "../Common/Forms/InputErrorLine";
import { PageTitle } from "../Common/Forms/PageTitle";
import { GDPRManagerV1 } from "../Common/Gdpr/GDPRManagerV1";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { Pager } from "../Common/Widgets/Pager";
import { formWidth, Logo, SignInPage } from "../login/SignInPage";
import { RegisterPageView } from "./RegisterPageView";
import { RegisterViewModel } from "./RegisterViewModel";
import { RegisterViewStyle } from "./RegisterViewStyle";

/** The whole registration on one page. Under the second consent scheme the consents follow on a second. */
export class RegisterView extends RegisterPageView<RegisterViewModel> {
  /**
   * The view model sets the initial state while it is being made, so this has to happen before the
   * first render reads the page from the state.
   */
  constructor(props: object) {
    super(props);
    this.bind(new RegisterViewModel(this), new RegisterViewStyle(this));
  }

  /**
   * Swiping is off, so the pager moves through the view model alone and the state's page stays
   * true to what is shown. The second panel exists from the start under the second scheme, but
   * stays empty until the page is above 0. The title's back arrow follows the same number.
   */
  render() {
    const { binding, style } = this;
    const { page } = this.state;
    return (
      <SignInPage ref={binding.scroller} onBack={() => binding.navigateToPrevious()} bar={this.bar(false)}>
        <Logo
          image={ImageConstants.MAIN_IMAGE_LOGIN}
          width={ImageConstants.LOGO_APP_LOGIN_WIDTH}
          height={ImageConstants.LOGO_APP_LOGIN_HEIGTH}
        />
        <PageTitle
          title="register.title"
          back={page > 0}
          onBackPress={() => binding.handleOnPressBack()}
          style={style.title}
        />
        <Pager ref={binding.pager} scrollEnabled={false} width={formWidth()}>
          {this.form()}
          {binding.optinManager && <View>{page > 0 && this.optins()}</View>}
        </Pager>
      </SignInPage>
    );
  }

  /**
   * An entry's index in DISPLAY_REGISTER_ORDER is also its focus number, so reordering the setting
   * reorders the focus chain with it.
   */
  private form() {
    const { binding, style } = this;
    return (
      <View style={style.panel}>
        {SettingConstants.DISPLAY_REGISTER_ORDER.map((entry, index, { length }) =>
          this.entry(entry, {
            returnKeyType: "next",
            blurOnSubmit: index === length - 1,
            isFocused: this.state.currentInputIndexFocused === index,
            // Keeps the focus number on the tapped field; otherwise the next render would still
            // name the former one as focused.
            onPress: () => binding.changeCurrentFocusedInput(index),
            // With five entries, submitting index 1 sets 2 and the third field takes the focus.
            // Submitting index 4 sets 5, which matches no field, and that last one is also the one
            // that blurs.
            onSubmitEditing: () => binding.changeCurrentFocusedInput(index + 1),
          }),
        )}
        {SettingConstants.HAS_MEMBER_GET_MEMBER && this.referral()}
        {binding.consents instanceof GDPRManagerV1 && this.terms(binding.consents)}
        <GenericButtonView
          title={binding.translate("register.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={this.state.isLoading}
          onPress={() => binding.handleClick()}
          style={style.button}
        />
      </View>
    );
  }

  /**
   * The box of the first scheme. It reports the list of ticked ids, so an empty list means
   * unticked. The error line reads slot 0, as this scheme has one mark for its one box.
   */
  private terms(consents: GDPRManagerV1) {
    const { binding } = this;
    return (
      <View style={this.style.block}>
        <CheckBoxListView
          data={[consents.getValueClickable(GDPRType.CORE, (type) => binding.handleTextClick(type))]}
          color={ColorConstants.CHECKBOX_COLOR}
          OnClickedValue={(ticked) => binding.handleCheck(ticked)}
        />
        {this.state.shouldShowErrorCheck[0] && (
          <InputErrorLine isError errorText={binding.translate("error.check.termsprivacy.nonvalidate")} />
        )}
      </View>
    );
  }
}
