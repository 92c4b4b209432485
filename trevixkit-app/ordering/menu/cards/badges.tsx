import { translate } from "framework";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../../Common/Pictures/Icon";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";

/** Lies across the picture of what is sold out. */
export function SoldOutBadge({ top = 50 }: { top?: number }) {
  return (
    <View style={[styles.soldOut, { top, backgroundColor: ColorConstants.OUT_OF_STOCK_BG }]}>
      <TranslationView upperCase style={kitText("BOLD", 10, "white")}>
        ordering.productcard.soldout
      </TranslationView>
    </View>
  );
}

interface InfoButtonProps {
  /** Of the product, for screen readers. */
  title: string;
  onPress: () => void;
  size?: number;
  /** Its place; the top right corner unless given. */
  style?: StyleProp<ViewStyle>;
}

/** Opens a product's information. Its sign has a ground of its own, since it lies on photos. */
export function InfoButton({ title, onPress, size = 40, style = styles.corner }: InfoButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={`${translate("generic.more.details")}, ${title}`}
      hitSlop={(40 - size) / 4}
      onPress={() => onPress()}
      style={[styles.info, { width: size, height: size }, style]}
    >
      <View style={styles.infoGround}>
        <Icon of={ImageConstants.INFO} size={Math.min(20, size - 4)} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  soldOut: {
    position: "absolute",
    alignSelf: "center",
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    transform: [{ rotate: "-11deg" }],
  },
  info: { alignItems: "center", justifyContent: "center" },
  infoGround: { borderRadius: 10, backgroundColor: "white" },
  corner: { position: "absolute", top: 0, right: 0 },
});
