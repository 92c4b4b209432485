/*
 * Holds the typed receipt code, checks its form and sends it. `handleClick` joins the fields,
 * stops at a malformed code, and otherwise posts it and waits for one of two handlers, both of
 * which end the loading state. The keyboard listeners live from mount to unmount and change only
 * the padding below the page.
 */
import { showAlert } from "device/alert";
import { ContentViewModel, type HttpFailure } from "framework";
import { ErrorManagementHelper, TicketOperation } from "platform-client";
import { Keyboard } from "react-native";
import { hearOut } from "../../Common/Helpers/hearOut";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { ManualEntryState, ManualEntryView } from "./ManualEntryView";
import type { ManualEntryViewStyle } from "./ManualEntryViewStyle";

const GROUP_LENGTH = 4;
/**
 * Exactly four groups of four letters, digits or spaces, in either case. "AB12-3456-cd78-90EF"
 * passes; three groups, or a group of three characters, fail.
 */
const FOUR_GROUPS = /^[A-Z\d ]{4}(-[A-Z\d ]{4}){3}$/i;

export class ManualEntryViewModel extends ContentViewModel<object, ManualEntryState, ManualEntryViewStyle> {
  /**
   * Kept so that unmounting can remove both listeners. Otherwise they would go on setting fields
   * for a page that has gone.
   */
  private keyboard: { remove(): void }[] = [];

  constructor(view: ManualEntryView) {
    super(view);
    this.initialState({
      ticketnumber: ["", "", "", ""],
      shouldShowError: false,
      paddingBottom: 0,
      indexToFocus: 0,
      isLoading: false,
    });
  }

  componentDidMount() {
    this.keyboard = [
      Keyboard.addListener("keyboardDidShow", () => this.handleAddPadding()),
      Keyboard.addListener("keyboardDidHide", () => this.handleDeletePadding()),
    ];
  }

  componentWillUnmount() {
    for (const listener of this.keyboard) listener.remove();
  }

  handleAddPadding() {
    // A fixed height, not the measured one of the keyboard.
    this.setField({ paddingBottom: 400 });
  }

  handleDeletePadding() {
    this.setField({ paddingBottom: 0 });
  }

  /** A full group hands the focus on to the next one. */
  handleOnChangeText(text: string, index: number) {
    // `map` builds a new array and leaves the one in the state untouched. Any length other than
    // four keeps the focus on the field being typed in, so deleting a character does not move it.
    this.setField({
      ticketnumber: this.state().ticketnumber.map((typed, place) => (place === index ? text : typed)),
      indexToFocus: text.length === GROUP_LENGTH ? index + 1 : index,
    });
  }

  async handleClick() {
    const hash = this.code();
    // Checked before the loading starts: a malformed code sends no request and leaves the button
    // ready for another try.
    if (!this.verifyIntegralityTicketNumber(hash)) {
      this.setField({ shouldShowError: true });
      return;
    }
    this.setField({ shouldShowError: false, isLoading: true });
    await hearOut(
      this,
      "enter receipt",
      (onError, onSuccess) => new TicketOperation().Post({}, { hash }, onError, onSuccess),
      (failure) => this.handleFailure(failure),
      () => this.handleSuccess(),
    );
  }

  handleSuccess() {
    this.setField({ isLoading: false });
    showAlert(undefined, this.translate("manually.enter.success"));
  }

  handleFailure(failure?: HttpFailure) {
    this.setField({ isLoading: false });
    ErrorManagementHelper.getTrevixError(failure);
  }

  /** A host's own receipts may carry codes of any form. */
  verifyIntegralityTicketNumber(code: string) {
    return !SettingConstants.USE_TREVIXNUMBER_4X4 || FOUR_GROUPS.test(code);
  }

  errorText() {
    return this.translate("error.ticketnumber.message.regex");
  }

  /** A single field holds the code as it is printed. */
  private code() {
    // Four empty groups join to "---", which fails the pattern like any other incomplete code.
    const { ticketnumber } = this.state();
    return SettingConstants.USE_TREVIXNUMBER_4X4 ? ticketnumber.join("-") : ticketnumber[0];
  }
}
