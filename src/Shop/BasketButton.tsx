/*
 * Draws a round shop button with a count badge, laid half over whatever stands above it. The count
 * and the press both belong to the caller; nothing is kept here.
 */
import { translate } from "framework";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { ShopDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { plainText } from "../Common/parkText";

/** The round button on a header's lower edge, with the number of articles. */
export function BasketButton({ count, onPress }: { count: number; onPress: () => void }) {
  // The row is wider than the disc, and "box-none" lets presses on its empty part through to what
  // lies below. The label repeats the count because it is read out in place of the texts inside.
  return (
    // Beside the header, not in it: Android takes no press outside a parent.
    <View style={styles.edge} pointerEvents="box-none">
      <Pressable
        role="button"
        aria-label={`${translate("MyBasket")} (${count})`}
        onPress={() => onPress()}
        style={styles.disc}
      >
        <ShopDrawing width={26} height={26} fill={AppStyleManager.current.PRIMARY_COLOR} />
        <ParkGradient style={styles.badge}>
          <Text style={plainText(12, { color: "white", fontWeight: "700" })} allowFontScaling={false}>
            {count}
          </Text>
        </ParkGradient>
      </Pressable>
    </View>
  );
}

/**
 * Negative margins of half of this, 26 above and 26 below, cancel the row's height of 52: the disc
 * overlaps both neighbours without pushing them apart.
 */
const DISC = 52;

/**
 * The badge is a circle of 22 for a single digit; longer numbers widen it into a pill, as only its
 * height is fixed.
 */
const styles = StyleSheet.create({
  edge: { zIndex: 2, marginVertical: -DISC / 2, paddingRight: 18, alignItems: "flex-end" },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DISC / 2,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  badge: {
    position: "absolute",
    top: -4,
    right: -4,
    minWidth: 22,
    height: 22,
    paddingHorizontal: 5,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
  },
});
