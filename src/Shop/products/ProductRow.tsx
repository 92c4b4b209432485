/*
 * Draws a product as a pressable row, with its picture above and its name and price below. The
 * part with the name is exported by itself, because the product's popup shows the same words. Both
 * parts look at outOfOrder: a sold-out item loses its plus sign and its price, but keeps its
 * title.
 */
import { Picture } from "device/picture";
import type { MenuItem } from "platform-client";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText, titleText } from "../../Common/parkText";
import { InformationSign } from "../InformationSign";
import { productPrice } from "../prices";
import { PlusDisc } from "../QuantityStepper";
import { regexGetSubTitle, regexGetTitle } from "./productTitle";

/**
 * A sold-out row can still be pressed, so its description stays within reach. The picture comes
 * first and fills the box, which puts the signs on top of it.
 */
export function ProductRow({ item, onPress }: { item: MenuItem; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.pictureBox}>
        <Picture source={item.picture?.image} style={StyleSheet.absoluteFill} />
        <InformationSign />
        {!item.outOfOrder && <PlusDisc />}
      </View>
      <View style={styles.words}>
        <ProductName item={item} />
      </View>
    </Pressable>
  );
}

/** Title and subtitle, with the price beside them unless it is sold out. */
export function ProductName({ item }: { item: MenuItem }) {
  // An empty string means that the title holds no subtitle, and no line is drawn for it.
  const subtitle = regexGetSubTitle(item.title);
  return (
    <View style={styles.name}>
      <View style={styles.titles}>
        <Text style={titleText(18)}>{regexGetTitle(item.title)}</Text>
        {subtitle !== "" && <Text style={plainText(13, { color: "#6B6558" })}>{subtitle}</Text>}
      </View>
      {!item.outOfOrder && (
        <Text style={plainText(17, { color: AppStyleManager.current.PRIMARY_COLOR, fontWeight: "700" })}>
          {productPrice(item)}
        </Text>
      )}
    </View>
  );
}

/**
 * In pictureBox, space-between holds the information sign at the top and the plus disc at the
 * bottom. The absolutely placed picture takes no part in that, so the sign stays at the top even
 * without the disc.
 */
const styles = StyleSheet.create({
  row: { borderRadius: 20, backgroundColor: "white", boxShadow: "0 2px 6px rgba(0, 0, 0, 0.1)" },
  pressed: { opacity: 0.85 },
  pictureBox: {
    height: 140,
    padding: 10,
    alignItems: "flex-end",
    justifyContent: "space-between",
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: "#F1ECDF",
  },
  words: { paddingVertical: 12, paddingHorizontal: 16 },
  name: { flexDirection: "row", alignItems: "center", gap: 12 },
  titles: { flex: 1 },
});
