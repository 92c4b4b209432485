/*
 * Shows either the live camera or the form for typing a code, depending on `scanType` in the
 * state. Both ways hand their code to the same `binding.onQRCodeScanned` and end through the same
 * `binding.close`, so the view model need not be told which one was used. The exported view is the
 * class wrapped in the popup context.
 */
import { Scanner } from "device/scanner";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { ImageHelper, type ImageValue } from "../Pictures/ImageHelper";
import { POPUP_TITLE, withPopupContext } from "../Popups/PopupContext";
import { ColorConstants } from "../Registries/ColorConstants";
import { ImageConstants } from "../Registries/ImageConstants";
import { ManualCodeEntryView } from "./ManualCodeEntryView";
import { QRScannerViewModel } from "./QRScannerViewModel";
import { QRScannerViewStyle } from "./QRScannerViewStyle";
import { ScanSwitch } from "./ScanSwitch";

export interface QRScannerProps {
  /** Shown as it is: already translated. */
  title?: string;
  /**
   * Drawn above the title in both modes; left out, it takes no room.
   */
  image?: ImageValue;
  /** Offers to type the code instead. */
  showAddManually?: boolean;
  handleQRScanned: (code: string) => void;
  /** Called whenever the scanner ends, also after a code. */
  handleCloseScan: () => void;
  closePopup: () => void;
}

export interface QRScannerState {
  /**
   * Changed through `binding.changeScanType`, by the switch button of either mode.
   */
  scanType: "camera" | "manual";
  /**
   * Sets the height of the camera mode only; the form does not use it.
   */
  cameraHeight: number;
}

export class QRScanner extends ContentView<
  QRScannerProps,
  QRScannerState,
  QRScannerViewModel,
  QRScannerViewStyle
> {
  constructor(props: QRScannerProps) {
    super(props);
    this.bind(new QRScannerViewModel(this), new QRScannerViewStyle(this));
  }

  /**
   * Only one mode is mounted at a time. Switching to the form therefore removes the `Scanner`, and
   * both modes can give their title the same `POPUP_TITLE` id. The status bar stands outside the
   * choice and stays through a switch.
   */
  render() {
    return (
      <>
        <StatusBarOver isDark />
        {this.state.scanType === "camera" ? this.camera() : this.manual()}
      </>
    );
  }

  /**
   * `close` and `onQRCodeScanned` are passed without a wrapper, here and in `camera`, so they must
   * work when called detached from `binding`.
   */
  private manual() {
    const { binding } = this;
    return (
      <ManualCodeEntryView
        title={this.props.title}
        image={this.props.image}
        close={binding.close}
        goBackToScan={() => binding.changeScanType("camera")}
        onPressConfirm={binding.onQRCodeScanned}
      />
    );
  }

  private camera() {
    const { binding, style } = this;
    const { title, image, showAddManually } = this.props;
    const refusal = (
      <View style={style.refusal}>
        <TranslationView style={style.refusalText}>scan.camera.refused</TranslationView>
      </View>
    );
    // The layer follows `Scanner` so that it is painted above the camera where they overlap.
    // `Boolean(image)` keeps an empty value such as 0 or "" from being rendered as bare text,
    // which React Native does not allow outside a `Text`. Without `showAddManually` this mode has
    // no button that leads to the form.
    return (
      <View style={[style.camera, { height: this.state.cameraHeight }]}>
        <Scanner onRead={binding.onQRCodeScanned} refusal={refusal} />
        <View style={style.layer}>
          <View style={style.top}>
            {Boolean(image) && <View style={style.image}>{ImageHelper.switchImage(image, "contain")}</View>}
            <Text id={POPUP_TITLE} role="heading" style={style.title} allowFontScaling={false}>
              {title}
            </Text>
          </View>
          <View style={style.marker} />
          <View style={style.bottom}>
            {showAddManually && (
              <ScanSwitch
                label="scan.card.manually"
                image={ImageConstants.SCAN_CARD_MANUALLY}
                color="white"
                backgroundColor={ColorConstants.SCAN_MANUALLY_BG}
                onPress={() => binding.changeScanType("manual")}
              />
            )}
            <CloseButtonView onPress={binding.close} />
          </View>
        </View>
      </View>
    );
  }
}

/** Fills the window with the camera, and hands its owner one code: read, or typed by hand. */
export const QRScannerView = withPopupContext(QRScanner);
