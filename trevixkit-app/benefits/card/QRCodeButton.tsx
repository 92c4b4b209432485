import { ContentView } from "framework";
import { Pressable, StyleSheet } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";

export interface QRCodeButtonProps {
  showQRCodePopup: () => void;
  /** False fades the button; it takes presses all the same. */
  isLoyalty?: boolean;
  /** Already translated. The round button only tells it to screen readers. */
  text?: string;
}

/** The round button that floats over a page's lower right corner. */
export class QRCodeButton extends ContentView<
  QRCodeButtonProps,
  object,
  PlainViewModel<QRCodeButtonProps>,
  FlexPageStyle
> {
  constructor(props: QRCodeButtonProps) {
    super(props);
    this.bind(new PlainViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { showQRCodePopup, isLoyalty, text } = this.props;
    return (
      <Pressable
        role="button"
        aria-label={text ?? this.binding.translate("home.qr.yourid")}
        onPress={() => showQRCodePopup()}
        style={[styles.button, { opacity: isLoyalty === false ? 0.7 : 1 }]}
      >
        {ImageHelper.switchImage(ImageConstants.QRCODE_IMAGE)}
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 20,
    bottom: 20,
    zIndex: 10,
    width: 56,
    height: 56,
    borderRadius: 28,
    boxShadow: [{ offsetX: 5, offsetY: 5, blurRadius: 10, spreadDistance: -3, color: "rgba(0, 0, 0, 0.07)" }],
  },
});
