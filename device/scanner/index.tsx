import { CameraView, useCameraPermissions } from "expo-camera";
import { type ReactNode, type Ref, useEffect, useState } from "react";
import { View } from "react-native";
import { useReading } from "./reading";

export interface ScannerHandle {
  /** Reads on after a code. */
  rearm(): void;
}

export interface ScannerProps {
  ref?: Ref<ScannerHandle>;
  /** Gets the text of one code. Then nothing more is read until the scanner is armed again. */
  onRead: (text: string) => void;
  /** Reads the bar codes found on cards too, not only QR codes. */
  readsCards?: boolean;
  /** The phone's lamp. */
  isLit?: boolean;
  /** Shown in place of the camera when the visitor refuses it or the phone has none. */
  refusal?: ReactNode;
}

/** Fills its place with what the camera sees. Asks for the permission by itself. */
export function Scanner({ ref, onRead, readsCards, isLit, refusal }: ScannerProps) {
  const read = useReading(ref, onRead);
  const [permission, askPermission] = useCameraPermissions();
  const [isBroken, setBroken] = useState(false);
  const mustAsk = permission !== null && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (mustAsk) askPermission().catch(console.warn);
  }, [mustAsk, askPermission]);

  if (isBroken || permission?.status === "denied") return <View style={{ flex: 1 }}>{refusal}</View>;
  if (!permission?.granted) return <View style={{ flex: 1 }} />;
  return (
    <CameraView
      style={{ flex: 1 }}
      enableTorch={isLit}
      barcodeScannerSettings={{
        barcodeTypes: readsCards ? ["qr", "code128", "code39", "ean13", "itf14", "pdf417"] : ["qr"],
      }}
      onBarcodeScanned={({ data }) => read(data)}
      onMountError={() => setBroken(true)}
    />
  );
}
