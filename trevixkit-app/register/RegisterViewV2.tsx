/*
 * Draws registration as a row of panels, one for each configured page, with a next button under
 * the fields. RegisterViewModelV2 holds the pages and their entries, decides whether a turn is
 * allowed and moves the pager; this view draws by the page number it is given.
 */
import { View } from "react-native";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { PageTitle } from "../Common/Forms/PageTitle";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { Pager } from "../Common/Widgets/Pager";
import { formWidth, SignInPage } from "../login/SignInPage";
import { RegisterPageView } from "./RegisterPageView";
import { RegisterViewModelV2 } from "./RegisterViewModelV2";
import { RegisterViewStyle } from "./RegisterViewStyle";

/** The registration step by step, ending on the platform's consents. */
export class RegisterViewV2 extends RegisterPageView<RegisterViewModelV2> {
  constructor(props: object) {
    super(props);
    this.bind(new RegisterViewModelV2(this), new RegisterViewStyle(this));
  }

  /**
   * A page with a module gets the consents, any other its fields. Titles serve as keys, so two
   * pages must not share one. Swiping is off, which leaves the checks in handleChangePage no way
   * around.
   */
  render() {
    const { binding, style } = this;
    return (
      <SignInPage ref={binding.scroller} bar={this.bar(true)}>
        <PageTitle
          back
          title={binding.pages[this.state.page]?.title ?? ""}
          onBackPress={() => binding.handleChangePage(true)}
          style={style.title}
        />
        <Pager ref={binding.pager} scrollEnabled={false} width={formWidth()} initialPage={binding.firstPanel}>
          {binding.pages.map(({ title, module }, page) => (
            <View key={title}>{module ? this.optins() : this.fields(page)}</View>
          ))}
        </Pager>
      </SignInPage>
    );
  }

  /**
   * The button's state is worked out at each drawing, so it follows the typing without a flag of
   * its own.
   */
  private fields(page: number) {
    const { binding, style } = this;
    return (
      <View style={style.panel}>
        {binding.entries[page].map((entry) => this.entry(entry, { showTextHelper: true }))}
        {binding.hasReferral(page) && this.referral()}
        <GenericButtonView
          title={binding.translate("register.v2.form.next")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isDisabled={binding.handleDisable(page)}
          onPress={() => binding.handleChangePage(false)}
          style={style.button}
        />
      </View>
    );
  }
}
