/*
 * Shows one of three pages in the send-points popup: the form, the card scanner or the success
 * page. The state's pageToShow picks it, and the camera button and the scanner's close button
 * change it through the view model. The typed values live in this same state, above the pages, so
 * they outlast the form while the scanner replaces it.
 */
import { KeyboardScrollView } from "device/keyboard";
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Platform, View, type ViewStyle } from "react-native";
import { type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { QRScannerView } from "../../Common/Scanner/QRScannerView";
import { SendPointsForm } from "./SendPointsForm";
import { SendPointsSuccess } from "./SendPointsSuccess";
import { type SendPointsState, SendPointsViewModel } from "./SendPointsViewModel";

export class SendPoints extends ContentView<
  PopupMembers,
  SendPointsState,
  SendPointsViewModel,
  SendPointsPopupStyle
> {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new SendPointsViewModel(this), new SendPointsPopupStyle(this));
  }

  render() {
    const { style } = this;
    // The key gives the success page a scroll view of its own, which starts at the top instead of
    // where the form was scrolled to.
    const { pageToShow } = this.state;
    return (
      <View style={style.sheet}>
        <StatusBarOver isDark={isDarkColor(ColorConstants.BG_COLOR_POPUP_SEND_POINTS)} />
        <View style={style.window}>
          {pageToShow === "scan" ? (
            this.scanner()
          ) : (
            <KeyboardScrollView key={pageToShow} contentContainerStyle={style.page}>
              {pageToShow === "form" ? this.form() : <SendPointsSuccess closePopup={this.props.closePopup} />}
            </KeyboardScrollView>
          )}
        </View>
      </View>
    );
  }

  private form() {
    const { binding } = this;
    // The form does not take pageToShow, and it knows isButtonLoading as isLoading, so both are
    // kept out of the spread.
    const { pageToShow: _, isButtonLoading, ...fields } = this.state;
    return (
      <SendPointsForm
        {...fields}
        isLoading={isButtonLoading}
        handlePointsChange={binding.handlePointsChange}
        handleMessageChange={binding.handleMessageChange}
        handleLoyaltyCardCodeChange={binding.handleLoyaltyCardCodeChange}
        onSendPoints={binding.onSendPoints}
        onPressCamera={() => binding.changeWhatToDisplay("scan")}
        closePopup={this.props.closePopup}
      />
    );
  }

  /**
   * A scanned code goes to the same handler as a typed one and so fills the same field.
   */
  private scanner() {
    const { binding } = this;
    return (
      <QRScannerView
        title={binding.translate("scancard.title")}
        showAddManually
        handleQRScanned={binding.handleLoyaltyCardCodeChange}
        handleCloseScan={() => binding.changeWhatToDisplay("form")}
        // Its end leads back to the form, not out of the popup.
        closePopup={() => {}}
      />
    );
  }
}

/** Where a member gives points to another. */
export const SendPointsPopup = withPopupContext(SendPoints);

class SendPointsPopupStyle extends ContentViewStyle {
  sheet: ViewStyle = { flex: 1, justifyContent: "flex-end" };
  /** On Android the sheet is higher than the window, and what is above it cannot be scrolled to. */
  window: ViewStyle = { flex: 1, marginTop: Platform.OS === "ios" ? 0 : ResponsiveHelper.getHeight(5) };
  /**
   * Grows to the window's height when the content is short, which spreads it from top to bottom,
   * and scrolls when it is longer.
   */
  page: ViewStyle = {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 40,
  };
}
