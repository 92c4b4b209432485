/*
 * Shows one card that is either a plain button or, for a promo code, opens into a text field. The
 * first press goes to the view model, which calls the parent for a reward or a coupon and sets
 * showInput for a promo code. The state then holds the typed text until it is applied, by the
 * button or by the keyboard. Both ways use the same handler, which gives the parent the code or
 * marks an empty field.
 */
import { ContentView } from "framework";
import { ProductTypes } from "platform-client";
import { Pressable, type StyleProp, Text, TextInput, type TextStyle } from "react-native";
import { Icon } from "../../../Common/Pictures/Icon";
import { LoyaltySummaryRowStyle } from "./LoyaltySummaryRowStyle";
import { LoyaltySummaryRowViewModel } from "./LoyaltySummaryRowViewModel";

export interface LoyaltySummaryRowProps {
  loyaltyType: ProductTypes;
  /** Shown as it is: already translated. */
  text: string;
  /** The row of a promo code calls it with what was typed. */
  onPress?: (code?: string) => void;
  /**
   * Called when a promo code row is pressed, just before the field opens, and not by the focus
   * event of the input.
   */
  onFocusInput?: () => void;
  /**
   * The closed button is disabled by it, and handleOnClick checks it again, which also covers the
   * open row.
   */
  disable?: boolean;
  /** Leaves out the plus, and the text that applies a code. */
  disableAdd?: boolean;
  /**
   * Applies to the text of the closed row, not to the input.
   */
  textStyle?: StyleProp<TextStyle>;
}

export interface LoyaltySummaryRowState {
  /**
   * Nothing sets it back to false, so an open field closes when the row is mounted anew, for
   * instance under another key.
   */
  showInput: boolean;
  textInput: string;
  /**
   * Set when an empty field is applied and cleared by the next change of the text.
   */
  showErrorInput: boolean;
}

/** Offers a reward or a coupon, or takes a promo code. */
export class LoyaltySummaryRow extends ContentView<
  LoyaltySummaryRowProps,
  LoyaltySummaryRowState,
  LoyaltySummaryRowViewModel,
  LoyaltySummaryRowStyle
> {
  constructor(props: LoyaltySummaryRowProps) {
    super(props);
    this.bind(new LoyaltySummaryRowViewModel(this), new LoyaltySummaryRowStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { loyaltyType, text, textStyle, disable, disableAdd } = this.props;
    const isOpen = loyaltyType === ProductTypes.PROMOCODE && this.state.showInput;
    const logo = <Icon of={binding.getLogo()} size={26} />;
    const card = [style.card, disable && style.dimmed];
    // An open row is no button: a screen reader would not find the field inside one.
    if (isOpen) {
      // Pressing the card beside the field runs handleOnClick again, which puts the focus back in
      // the field.
      return (
        <Pressable accessible={false} tabIndex={-1} style={card} onPress={binding.handleOnClick}>
          {logo}
          {this.field()}
          {!disableAdd && this.apply()}
        </Pressable>
      );
    }
    return (
      <Pressable
        role="button"
        aria-label={text}
        disabled={disable}
        style={card}
        onPress={binding.handleOnClick}
      >
        {logo}
        <Text style={[style.text, textStyle]}>{text}</Text>
        {!disableAdd && <Text style={style.plus}>+</Text>}
      </Pressable>
    );
  }

  /**
   * The capitals are a request to the keyboard. The handler stores the text as it arrives and does
   * not convert it.
   */
  private field() {
    const { binding, style } = this;
    const { textInput, showErrorInput } = this.state;
    return (
      <TextInput
        ref={binding.field}
        aria-label={this.props.text}
        aria-invalid={showErrorInput}
        value={textInput}
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="off"
        onChangeText={binding.handleTextChange}
        onSubmitEditing={binding.onPressApplyPromoCode}
        style={[style.field, showErrorInput && style.wrong]}
      />
    );
  }

  /**
   * The caption stays on one line and shrinks when a translation is too long for the width that
   * the style allows.
   */
  private apply() {
    const { binding, style } = this;
    return (
      <Pressable role="button" style={style.apply} onPress={binding.onPressApplyPromoCode}>
        <Text style={style.applyText} numberOfLines={1} adjustsFontSizeToFit>
          {binding.translate("summary.add.promocode.accept")}
        </Text>
      </Pressable>
    );
  }
}
