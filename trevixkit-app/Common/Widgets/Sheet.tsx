import BottomSheet, { type BottomSheetBackgroundProps, BottomSheetScrollView } from "@gorhom/bottom-sheet";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

interface SheetProps {
  isUp: boolean;
  /** It leaves the screen: dragged away, or because it was told to. */
  onDown: () => void;
  /** Its heights, such as "40%". It comes up to the first. */
  snapPoints: string[];
  /** What its greatest height leaves free. */
  topInset?: number;
  backgroundColor: string;
  /** What a screen reader calls it. */
  name?: string;
  children?: ReactNode;
}

/**
 * A sheet over the foot of its page, which stays usable beside it. Its content scrolls once it is all the way up,
 * and is built anew each time it comes.
 */
export function Sheet({ isUp, onDown, snapPoints, topInset, backgroundColor, name, children }: SheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const [isDrawn, setDrawn] = useState(isUp);
  const [hasCome, setCome] = useState(false);
  useEffect(() => {
    if (isUp) {
      setDrawn(true);
      sheet.current?.snapToIndex(0);
    } else sheet.current?.close();
  }, [isUp]);
  if (!isDrawn) return null;
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={snapPoints}
      topInset={topInset}
      enableDynamicSizing={false}
      enablePanDownToClose
      // Rows inside it scroll sideways.
      activeOffsetY={SLACK}
      // Told as it sets off, so that it can be called back on its way.
      onAnimate={(_from, index) => index < 0 && onDown()}
      onChange={(index) => {
        setCome(index >= 0);
        // Until it has measured itself it hears no order.
        if (index >= 0 && !isUp) sheet.current?.close();
      }}
      onClose={() => {
        setDrawn(false);
        onDown();
      }}
      // The library's own parts speak English, and hide the content from a screen reader.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      handleComponent={Handle}
      backgroundComponent={Ground}
      backgroundStyle={{ backgroundColor }}
    >
      <BottomSheetScrollView>
        <View role="region" aria-label={name} aria-busy={!hasCome}>
          {children}
        </View>
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const SLACK: [number, number] = [-8, 8];

const Handle = () => <View style={styles.handle} />;

const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[styles.ground, style]} />;

const styles = StyleSheet.create({
  handle: {
    alignSelf: "center",
    width: 36,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: "#B5B5B5",
  },
  ground: {
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    boxShadow: "0 -2px 10px rgba(0, 0, 0, 0.15)",
    pointerEvents: "none",
  },
});
