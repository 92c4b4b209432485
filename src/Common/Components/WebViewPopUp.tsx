/*
 * Shows a web page under a header of the park's colour with a button that closes the sheet. The
 * view draws, its view model passes the close press on to the popup's own props, and the style
 * object holds the measures and colours. Callers use the wrapped export, not the class itself.
 */
import { StatusBarOver } from "device/statusBar";
import { WebPage } from "device/webPage";
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Platform, Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { CloseIcon } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";
import { systemBars } from "../systemBars";

interface WebViewPopUpProps extends PopupMembers {
  url: string;
}

class WebViewPopUpView extends ContentView<
  WebViewPopUpProps,
  object,
  WebViewPopUpViewModel,
  WebViewPopUpStyle
> {
  constructor(props: WebViewPopUpProps) {
    super(props);
    // Both classes are declared further down. That works because their names are looked up when a
    // popup is built, after the whole module has run.
    this.bind(new WebViewPopUpViewModel(this), new WebViewPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.sheet}>
        <View id={POPUP_TITLE} aria-label={binding.translate("spoken.webPage")} style={style.header}>
          <StatusBarOver isDark />
          <Pressable role="button" onPress={() => binding.close()} style={style.close}>
            <View style={style.disc}>
              <CloseIcon width={15} height={15} fill={AppStyleManager.current.PRIMARY_COLOR} />
            </View>
            <TranslationView style={style.closeText}>webView.closePopUp</TranslationView>
          </Pressable>
        </View>
        <WebPage url={this.props.url} />
      </View>
    );
  }
}

/** A page of the web in a sheet, for the popup's frame at its full height. */
export const WebViewPopUp = withPopupContext(WebViewPopUpView);

class WebViewPopUpViewModel extends ContentViewModel<WebViewPopUpProps> {
  constructor(view: WebViewPopUpView) {
    super(view);
    this.initialState({});
  }

  /**
   * The sheet can't take itself away: whoever opened the popup supplies `closePopup` with the
   * props.
   */
  close() {
    this.props().closePopup();
  }
}

class WebViewPopUpStyle extends ContentViewStyle {
  /**
   * Has to stay the first field. Fields are set in the order they are written, and `header` and
   * `closeText` read their colour and font from it.
   */
  private readonly park = AppStyleManager.current;
  sheet: ViewStyle = { flex: 1 };
  /**
   * The content sits on the lower edge, which keeps the button clear of the status bar. With a bar
   * of 24 the header is 64 high and the button, 40 high, fills it from 24 down.
   */
  header: ViewStyle = {
    height: Platform.OS === "ios" ? 80 : 40 + systemBars.top,
    flexDirection: "row",
    alignItems: "flex-end",
    backgroundColor: this.park.COLOR_31,
  };
  close: ViewStyle = {
    height: 40,
    paddingLeft: 10,
    paddingRight: 20,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
  };
  disc: ViewStyle = {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "white",
  };
  closeText: TextStyle = { color: "white", fontFamily: this.park.APP_FONT, fontSize: 16 };
}
