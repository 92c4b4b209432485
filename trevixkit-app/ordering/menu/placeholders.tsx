/*
 * Fills the menu's space with shimmering shapes while its content is being fetched. The host's
 * layout setting picks full-width bars or two columns, so the placeholders resemble the cards that
 * follow.
 */
import { Dimensions, StyleSheet, View } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { Shimmer } from "../../Common/Widgets/Shimmer";
import { cardGrid } from "./cards/ProductCardViewStyle";

/** Holds the place of a piece of the menu while that is fetched. `share` is of the window's width. */
export const MenuShimmer = ({ share, height }: { share: number; height: number }) => (
  <Shimmer cycle={1500} style={{ width: Dimensions.get("window").width * share, height, borderRadius: 8 }} />
);

/**
 * Eight in either layout; the numbers serve only as keys.
 */
const CELLS = [0, 1, 2, 3, 4, 5, 6, 7];

export function CardPlaceholders() {
  const isVertical = SettingConstants.VERTICAL_LAYOUT_MENU;
  return (
    <View role="progressbar" aria-busy style={[cardGrid.list, styles.cells]}>
      {CELLS.map((cell) =>
        isVertical ? (
          <MenuShimmer key={cell} share={1} height={110} />
        ) : (
          <View key={cell} style={styles.cell}>
            <MenuShimmer share={0.4} height={199} />
          </View>
        ),
      )}
    </View>
  );
}

/**
 * Two cells of 44% fit on a line and a third would not, which makes the two columns. Whatever goes
 * beyond the container is cut off rather than drawn over what lies below.
 */
const styles = StyleSheet.create({
  cells: { flex: 1, flexDirection: "row", flexWrap: "wrap", justifyContent: "center", overflow: "hidden" },
  cell: { width: "44%", alignItems: "center" },
});
