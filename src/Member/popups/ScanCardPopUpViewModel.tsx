/*
 * Sorts what the scanner reads into card codes, which lead on to the name form, and others, which
 * bring an alert.
 */
import { showAlert } from "device/alert";
import type { ScannerHandle } from "device/scanner";
import { ContentViewModel } from "framework";
import { createRef } from "react";
import { NamePopUp } from "./NamePopUp";

/** Other signs may stand around it. */
const CARD_NUMBER = /\d{16}/;

export class ScanCardPopUpViewModel extends ContentViewModel {
  /** It asks for the camera by itself. */
  readonly scanner = createRef<ScannerHandle>();

  /**
   * Sixteen digits in a row anywhere in the text are enough, and the form gets the whole text.
   * After the alert the scanner is rearmed by the press on Ok.
   */
  QRCodeReaded({ data }: { data: string }) {
    if (CARD_NUMBER.test(data)) return this.showPopUp(<NamePopUp cardId={data} />);
    showAlert(this.translate("attention"), this.translate("member.popUp.ScanCard.error"), [
      { text: "Ok", onPress: () => this.scanner.current?.rearm() },
    ]);
  }

  back() {
    this.closePopUp();
  }
}
