/*
 * Takes the first code the camera reads, hands it to the owner of the scanner and closes the
 * popup. It also keeps which of the ways to scan is on show.
 */
import { ContentViewModel } from "framework";
import { Dimensions } from "react-native";
import type { QRScanner, QRScannerProps, QRScannerState } from "./QRScannerView";

export class QRScannerViewModel extends ContentViewModel<QRScannerProps, QRScannerState> {
  /** The camera reads on while the popup slides away. */
  private hasEnded = false;

  constructor(view: QRScanner) {
    super(view);
    this.initialState({ scanType: "camera", cameraHeight: Dimensions.get("window").height });
  }

  onQRCodeScanned = (code: string) => {
    // Closing raises the flag, so a repeated reading stops here.
    if (this.hasEnded) return;
    this.props().handleQRScanned(code);
    this.close();
  };

  changeScanType(scanType: QRScannerState["scanType"]) {
    this.setField({ scanType });
  }

  close = () => {
    this.hasEnded = true;
    this.props().handleCloseScan();
    this.props().closePopup();
  };
}
