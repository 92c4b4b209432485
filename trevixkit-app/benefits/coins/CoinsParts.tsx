import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";

/** Takes the same room in every size. */
export const Coin = ({ size }: { size: number }) => (
  <View style={styles.coin}>
    <Icon of={ImageConstants.COINS_IMAGE} size={size} />
  </View>
);

interface CoinsRowProps {
  name: string;
  /** Without it the row is no button, and leaves a press to the tile around it. */
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CoinsRow({ name, onPress, style, children }: CoinsRowProps) {
  if (!onPress) return <View style={[styles.row, style]}>{children}</View>;
  return (
    <Pressable
      role="button"
      aria-label={name}
      hitSlop={8}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  coin: { width: 24, height: 24, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center" },
});
