/*
 * Sets a QR code on a padded white ground with a soft shadow. The frame has no width of its own,
 * so the padding adds to the code: 128 across becomes 160.
 */
import { StyleSheet, View } from "react-native";
import { QRCodeView } from "../../Common/Widgets/QRCodeView";

interface FramedQRCodeProps {
  value: string;
  size: number;
  borderRadius?: number;
}

/** With the white border that a till's reader needs around it. */
export const FramedQRCode = ({ value, size, borderRadius }: FramedQRCodeProps) => (
  <View style={[styles.frame, { borderRadius }]}>
    <QRCodeView value={value} size={size} />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    padding: 16,
    backgroundColor: "white",
    boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 15, color: "rgba(0, 0, 0, 0.08)" }],
  },
});
