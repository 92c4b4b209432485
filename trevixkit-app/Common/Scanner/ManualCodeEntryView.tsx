/*
 * Draws the form for typing a code, and leaves the rules to its view model. Each change goes to
 * `valueChanged`, which may store it in `state.value`, and the field shows that state; confirming
 * sends the stored text to the owner's `onPressConfirm`. Leaving for the camera or closing is the
 * owner's work, through callbacks.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { Text, TextInput, View } from "react-native";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { ImageHelper, type ImageValue } from "../Pictures/ImageHelper";
import { POPUP_TITLE } from "../Popups/PopupContext";
import { ColorConstants } from "../Registries/ColorConstants";
import { ImageConstants } from "../Registries/ImageConstants";
import { RoundedConstants } from "../Registries/RoundedConstants";
import { ManualCodeEntryViewModel } from "./ManualCodeEntryViewModel";
import { ManualCodeEntryViewStyle } from "./ManualCodeEntryViewStyle";
import { ScanSwitch } from "./ScanSwitch";

export interface ManualCodeEntryProps {
  title?: string;
  image?: ImageValue;
  close: () => void;
  /**
   * `QRScanner` answers this by rendering the camera in place of the form, so the typed text is
   * dropped and the next form starts empty.
   */
  goBackToScan: () => void;
  /**
   * Receives the stored text as it stands at the press: anything from an empty string to six
   * characters.
   */
  onPressConfirm: (code: string) => void;
}

/** Takes the camera's place, for a code that it cannot read. */
export class ManualCodeEntryView extends ContentView<
  ManualCodeEntryProps,
  { value: string },
  ManualCodeEntryViewModel,
  ManualCodeEntryViewStyle
> {
  /**
   * Must be done before the first render, which reads `binding`, `style` and the `value` that the
   * view model's constructor sets.
   */
  constructor(props: ManualCodeEntryProps) {
    super(props);
    this.bind(new ManualCodeEntryViewModel(this), new ManualCodeEntryViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { title, image, close, goBackToScan } = this.props;
    // The field is controlled, so a refused text vanishes again: after "ABC123", typing a 7 offers
    // seven characters, the state stays, and the field still shows "ABC123". A `maxLength` would
    // instead cut a pasted text to its start. `autoCapitalize` only steers the keyboard; it does
    // not change pasted letters.
    return (
      <KeyboardScrollView style={style.page} contentContainerStyle={style.column}>
        {Boolean(image) && <View style={style.image}>{ImageHelper.switchImage(image, "contain")}</View>}
        <View style={style.entry}>
          <Text id={POPUP_TITLE} role="heading" style={style.title} allowFontScaling={false}>
            {title}
          </Text>
          <TextInput
            aria-label={binding.translate("scan.card.manually")}
            autoCapitalize="characters"
            autoCorrect={false}
            allowFontScaling={false}
            value={this.state.value}
            onChangeText={(typed) => binding.valueChanged(typed)}
            style={style.field}
          />
        </View>
        <ScanSwitch
          label="qrscan.back.scan"
          image={ImageConstants.QRCODE_IMAGE_WO_BG}
          color={ColorConstants.ORDER_HISTORY_TEXT}
          backgroundColor="black"
          onPress={goBackToScan}
        />
        <GenericButtonView
          title={binding.translate("scan.manually.confirm")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          style={style.confirm}
          styleText={style.confirmText}
          onPress={() => binding.onPressAdd()}
        />
        <CloseButtonView onPress={close} />
      </KeyboardScrollView>
    );
  }
}
