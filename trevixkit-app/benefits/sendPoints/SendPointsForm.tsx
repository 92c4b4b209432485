/*
 * Lays out the form for giving points: the member's balance, fields for the amount, the receiver's
 * card code and a message, and the buttons to send and to close. It keeps no state of its own:
 * each input shows a value from the props and reports typing through a handler, and the text comes
 * back with the next render. SendPoints supplies both, and the inputs all go through field, which
 * adds label and error.
 */
import { ContentView } from "framework";
import { PointsHelpers } from "platform-client";
import type { ReactNode } from "react";
import { Pressable, Text, TextInput, type TextInputProps, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { POPUP_TITLE } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { SendPointsFormStyle } from "./SendPointsStyles";
import type { SendPointsState } from "./SendPointsViewModel";

/**
 * Takes its values from the popup's state, less the two members that the popup handles itself.
 * SendPoints spreads the rest, so a member added to the state arrives here too.
 */
interface FormProps extends Omit<SendPointsState, "pageToShow" | "isButtonLoading"> {
  isLoading: boolean;
  handlePointsChange: (points: string) => void;
  handleMessageChange: (message: string) => void;
  handleLoyaltyCardCodeChange: (code: string) => void;
  onSendPoints: () => void;
  onPressCamera: () => void;
  closePopup: () => void;
}

export class SendPointsForm extends ContentView<
  FormProps,
  object,
  PlainViewModel<FormProps>,
  SendPointsFormStyle
> {
  constructor(props: FormProps) {
    super(props);
    this.bind(new PlainViewModel(this), new SendPointsFormStyle(this));
  }

  /**
   * Points that getPoints does not give are drawn as 0. The message is the one field without an
   * error or anything at its end.
   */
  render() {
    const { binding, style } = this;
    const { message, handleMessageChange, isLoading, onSendPoints, closePopup } = this.props;
    return (
      <>
        <View style={style.head}>
          {VersionHelper.getCoins(false, "big", PointsHelpers.getPoints() ?? 0, true)}
          <Text id={POPUP_TITLE} role="heading" style={style.title}>
            {binding.translate("popup.sendpoints.title")}
          </Text>
        </View>
        {this.points()}
        {this.receiver()}
        {this.field("popup.sendpoints.message.title", {
          value: message,
          onChangeText: handleMessageChange,
          multiline: true,
          numberOfLines: 4,
          style: style.message,
        })}
        <GenericButtonView
          title={binding.translate("popup.sendpoints.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={isLoading}
          style={style.button}
          styleText={style.buttonText}
          onPress={onSendPoints}
        />
        <CloseButtonView reverse style={style.close} onPress={closePopup} />
      </>
    );
  }

  /**
   * The input mode only suggests a keyboard: pasted text can hold anything, and reaches
   * handlePointsChange as a string. The icon lets touches through to whatever lies under it.
   */
  private points() {
    const { points, handlePointsChange, errorPointsMessage } = this.props;
    return this.field(
      "popup.sendpoints.numberpoint.title",
      { value: points, onChangeText: handlePointsChange, inputMode: "decimal", returnKeyType: "done" },
      errorPointsMessage,
      <View style={this.style.fieldEnd} pointerEvents="none">
        <Icon of={ImageConstants.COINS_IMAGE} size={35} />
      </View>,
    );
  }

  private receiver() {
    const { binding, style } = this;
    const { loyaltyCardCodeReceiver, handleLoyaltyCardCodeChange, onPressCamera } = this.props;
    // With the setting off this is false, which React draws as nothing. Unlike the icon of the
    // points field, this one must take touches.
    const camera = SettingConstants.CAN_SCAN_MEMBER_ID && (
      <Pressable
        role="button"
        aria-label={binding.translate("scancard.title")}
        hitSlop={8}
        style={style.fieldEnd}
        onPress={() => onPressCamera()}
      >
        <Icon of={ImageConstants.COINS_IMAGE} size={35} />
      </Pressable>
    );
    return (
      <View style={style.block}>
        {this.field(
          "popup.sendpoints.receiver.title",
          {
            value: loyaltyCardCodeReceiver,
            onChangeText: handleLoyaltyCardCodeChange,
            autoCapitalize: "characters",
            autoCorrect: false,
            returnKeyType: "done",
          },
          this.props.errorLoyaltyCardReceiverMessage,
          camera,
        )}
        <TranslationView style={style.note}>popup.sendpoints.receiver.desc</TranslationView>
      </View>
    );
  }

  /**
   * The spread comes first, so no caller can replace the spoken label or turn font scaling on,
   * while a caller's style is merged after the common one and wins. The error is compared with
   * undefined: an empty string would still draw the alert line.
   */
  private field(label: string, input: TextInputProps, error?: string, end?: ReactNode) {
    const { binding, style } = this;
    return (
      <View style={style.block}>
        <TranslationView style={style.label}>{label}</TranslationView>
        <View>
          <TextInput
            {...input}
            aria-label={binding.translate(label)}
            allowFontScaling={false}
            style={[style.field, input.style]}
          />
          {end}
        </View>
        {error !== undefined && (
          <Text role="alert" style={style.error}>
            {binding.translate(error)}
          </Text>
        )}
      </View>
    );
  }
}
