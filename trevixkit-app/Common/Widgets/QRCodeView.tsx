import { memo } from "react";
import { View } from "react-native";
import QRCode from "react-native-qrcode-svg";

interface QRCodeProps {
  /** Without one the box stays white: the library throws on an empty text. */
  value?: string | null;
  size: number;
  color?: string;
  backgroundColor?: string;
}

/** A code for a till or a gate. A screen reader reads out what it holds. */
export const QRCodeView = memo(({ value, size, color = "black", backgroundColor = "white" }: QRCodeProps) => {
  const box = { width: size, height: size, backgroundColor };
  if (!value) return <View style={box} />;
  return (
    <View accessible role="img" aria-label={`QR ${value}`} style={box}>
      <QRCode value={value} size={size} color={color} backgroundColor={backgroundColor} />
    </View>
  );
});
