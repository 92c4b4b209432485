/*
 * Holds the state of one loyalty row and decides what a press means: a call to the parent, or an
 * opened field for a promo code.
 */
import { ContentViewModel } from "framework";
import { ProductTypes } from "platform-client";
import { createRef } from "react";
import type { TextInput } from "react-native";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import type { LoyaltySummaryRow, LoyaltySummaryRowProps, LoyaltySummaryRowState } from "./LoyaltySummaryRow";

export class LoyaltySummaryRowViewModel extends ContentViewModel<
  LoyaltySummaryRowProps,
  LoyaltySummaryRowState
> {
  /**
   * Null while the row is closed, because the input is not rendered then.
   */
  readonly field = createRef<TextInput>();

  constructor(view: LoyaltySummaryRow) {
    super(view);
    this.initialState({ showInput: false, textInput: "", showErrorInput: false });
  }

  getLogo() {
    const { loyaltyType } = this.props();
    if (loyaltyType === ProductTypes.REWARD) return ImageConstants.SUMMARY_REWARD_LOGO;
    if (loyaltyType === ProductTypes.PROMOCODE) return ImageConstants.SUMMARY_PROMOCODE_LOGO;
    return ImageConstants.SUMMARY_COUPON_LOGO;
  }

  handleOnClick = () => {
    const { disable, loyaltyType, onPress, onFocusInput } = this.props();
    if (disable) return;
    if (loyaltyType !== ProductTypes.PROMOCODE) return onPress?.();
    onFocusInput?.();
    // The focus waits in the callback, since the input exists only after the render that showInput
    // brings about.
    this.setField({ showInput: true }, () => this.field.current?.focus());
  };

  handleTextChange = (textInput: string) => this.setField({ textInput, showErrorInput: false });

  /**
   * With an empty field the parent is not called; the field is marked instead and stays open.
   */
  onPressApplyPromoCode = () => {
    const { textInput } = this.state();
    if (textInput) this.props().onPress?.(textInput);
    else this.setField({ showErrorInput: true });
  };
}
