import { offBackPress, onBackPress } from "device/backButton";
import { takeFocus } from "device/focus";
import { BlurView } from "expo-blur";
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { AccessibilityInfo, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface VeilProps {
  /** What a screen reader calls it. */
  name?: string;
  /** The phone's back button. A press on the veil does nothing. */
  onClose: () => void;
  /** From 1 to 100. */
  blur?: number;
  /** False where something beside the veil stays in use. */
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Dims and blurs what lies under a popup without a frame, on the popup layer or inside a page. */
export function Veil({ name, onClose, blur = 12, isModal = true, style, children }: VeilProps) {
  const veil = useRef<View>(null);
  const close = useRef(onClose);
  close.current = onClose;
  const isOpaque = useReducedTransparency();

  // From its first frame on: a press before this would take the page away under the veil.
  useLayoutEffect(() => {
    const pressBack = () => {
      close.current();
      return true;
    };
    onBackPress(pressBack);
    return () => offBackPress(pressBack);
  }, []);
  useEffect(() => takeFocus(veil.current), []);

  return (
    <View
      ref={veil}
      role="dialog"
      aria-modal={isModal}
      aria-label={name}
      tabIndex={-1}
      onAccessibilityEscape={() => close.current()}
      style={[styles.veil, style]}
    >
      {isOpaque ? (
        <View style={styles.white} />
      ) : (
        <BlurView intensity={blur} tint="dark" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.dim} />
      {children}
    </View>
  );
}

/** Only iOS has this setting. */
function useReducedTransparency() {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    if (Platform.OS === "ios") AccessibilityInfo.isReduceTransparencyEnabled().then(setReduced, console.warn);
  }, []);
  return isReduced;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, zIndex: 10, outlineStyle: "solid", outlineWidth: 0 },
  white: { ...StyleSheet.absoluteFill, backgroundColor: "white" },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: "#0000004D" },
});
