/*
 * Shows the form for a two-factor code: picture, title, the address the code goes to, the field, a
 * link to send another code and the confirm button. The view keeps no data of its own. It draws
 * from the state, and typing, resending, confirming and closing all go to the bound view model,
 * whose state changes draw it again.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { TextButton } from "../Common/Buttons/TextButton";
import { FormTextInput } from "../Common/Forms/FormTextInput";
import { fillText } from "../Common/Helpers/fillText";
import { Icon } from "../Common/Pictures/Icon";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { TwoFactorEnterCodeViewModel, type TwoFactorState } from "./TwoFactorEnterCodeViewModel";
import { TwoFactorEnterCodeViewStyle } from "./TwoFactorEnterCodeViewStyle";

/** Takes the code that ends a sign-in, or that switches the second factor on or off. */
export class TwoFactorEnterCodeView extends ContentView<
  object,
  TwoFactorState,
  TwoFactorEnterCodeViewModel,
  TwoFactorEnterCodeViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new TwoFactorEnterCodeViewModel(this), new TwoFactorEnterCodeViewStyle(this));
  }

  /**
   * The address is the member's, or the one given with a sign-in; while neither is known an
   * ellipsis stands in its place. The close button lies outside the scroll view, so it stays put
   * while the form scrolls.
   */
  render() {
    const { binding, style } = this;
    // The field shows inputValue and writes every edit back to it, which lets the view model empty
    // it after a refused code and keep it when no answer came. isDefaultLoading keeps the confirm
    // button busy while the member is being read and while a code is checked; after a successful
    // switch it stays busy until the home opens.
    const { inputValue, isError, isDefaultLoading } = this.state;
    return (
      <View style={style.page}>
        <KeyboardScrollView bottomOffset={60} contentContainerStyle={style.content}>
          <Icon of={ImageConstants.DOUBLE_AUTH} size={style.pictureSize} />
          <View role="heading">
            <TranslationView style={style.title}>2fa.title</TranslationView>
          </View>
          <Text allowFontScaling={false} style={style.text}>
            {fillText(binding.translate("2fa.text"), binding.address() ?? "…")}
          </Text>
          <FormTextInput
            type="code"
            aria-label={binding.translate("2fa.title")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            value={inputValue}
            isError={isError}
            errorText={binding.translate("2fa.error.code")}
            onChangeText={(text) => binding.setField({ inputValue: text })}
            style={style.field}
          />
          <TextButton isLink text="2fa.resend.code" onPress={() => binding.resend()} styleText={style.link} />
          <GenericButtonView
            title={binding.translate("2FA.bottomblock.confirm")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            isLoading={isDefaultLoading}
            onPress={() => binding.handleConfirm(inputValue)}
            style={style.button}
          />
        </KeyboardScrollView>
        <CloseButtonView onPress={() => binding.navigateToPrevious()} style={style.close} />
      </View>
    );
  }
}
