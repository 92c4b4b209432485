import { translate } from "framework";
import type { ComponentType } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { SvgProps } from "react-native-svg";
import { CloseIcon } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";

interface RoundButtonProps {
  Icon: ComponentType<SvgProps>;
  size?: number;
  /** Key of what a screen reader says. */
  name: string;
  onPress: () => void;
}

/** A white disc with a drawing in the park's colour, over a map, a picture or a list. */
export function RoundButton({ Icon, size = 24, name, onPress }: RoundButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={translate(name)}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.disc, pressed && styles.pressed]}
    >
      <Icon width={size} height={size} fill={AppStyleManager.current.PRIMARY_COLOR} />
    </Pressable>
  );
}

/** In the corner of a sheet, a popup or a panel. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <RoundButton Icon={CloseIcon} size={16} name="webView.closePopUp" onPress={onPress} />
);

const SIZE = 45;

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  pressed: { backgroundColor: "#F1ECDF" },
});
