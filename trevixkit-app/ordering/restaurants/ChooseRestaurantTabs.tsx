/*
 * Shows two tabs and slides a coloured block to the one whose index equals `page`. The parent owns
 * the page: a press only reports the index, and the block moves once the new `page` comes in. Each
 * tab reports its place after layout, and the block's position and width are interpolated between
 * those places.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, type LayoutRectangle, Pressable, StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { atMost, kitText } from "../../Common/Registries/kitText";

/**
 * The order is the page number: the first title is page 0, the second page 1.
 */
const TITLES = ["chooserestaurant.order.now", "chooserestaurant.order.history"];

/** The two tabs of the restaurant choice, with a block that slides behind the chosen one. */
export function ChooseRestaurantTabs({ page, onPress }: { page: number; onPress: (page: number) => void }) {
  // Made once and kept over renders. It begins at the current page, so the block does not slide
  // when the tabs first appear.
  const [position] = useState(() => new Animated.Value(page));
  // Filled by the tabs' layout events. Each report is merged into the latest record, so two that
  // arrive together do not overwrite each other.
  const [places, setPlaces] = useState<Record<number, LayoutRectangle | undefined>>({});
  useEffect(() => {
    // The native driver cannot animate `left` and `width`, which are layout properties, so this
    // runs in JavaScript.
    Animated.timing(position, {
      toValue: page,
      easing: Easing.out(Easing.exp),
      useNativeDriver: false,
    }).start();
  }, [position, page]);

  // With tabs at x 0 and 160, a position of 0.5 puts the block at 80. A tab not yet measured
  // counts as 0, so the block has no width until the layout is known.
  const between = (measure: keyof LayoutRectangle) =>
    position.interpolate({
      inputRange: [0, 1],
      outputRange: [0, 1].map((tab) => places[tab]?.[measure] ?? 0),
    });
  // The titles are light, and need a dark ground also where the page has none.
  return (
    <View role="tablist" style={[styles.track, { backgroundColor: ColorConstants.HEADERMENU_BG }]}>
      <Animated.View
        style={[
          styles.block,
          { left: between("x"), width: between("width") },
          { backgroundColor: ColorConstants.BG_BLOCK_ORDER_CHOOSE_RESTAURANT },
        ]}
      />
      {TITLES.map((title, index) => (
        <ChooseRestaurantTabView
          key={title}
          title={title}
          isSelected={index === page}
          onPress={() => onPress(index)}
          onMeasured={(place) => setPlaces((others) => ({ ...others, [index]: place }))}
        />
      ))}
    </View>
  );
}

interface TabProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Called again whenever the tab's layout changes, as after a rotation, so the block follows.
   */
  onMeasured: (place: LayoutRectangle) => void;
}

function ChooseRestaurantTabView({ title, isSelected, onPress, onMeasured }: TabProps) {
  const { BLOCK_ORDER_TITLE_SELECTED, BLOCK_ORDER_TITLE_NOTSELECTED } = ColorConstants;
  const color = isSelected ? BLOCK_ORDER_TITLE_SELECTED : BLOCK_ORDER_TITLE_NOTSELECTED;
  // On a narrow phone the longest word would be cut in two.
  const size = atMost(22);
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onMeasured(nativeEvent.layout)}
      style={styles.tab}
    >
      <TranslationView style={[kitText("SEMIBOLD", size, color), styles.title]}>{title}</TranslationView>
    </Pressable>
  );
}

/**
 * The block is taken out of the row's flow and drawn before the tabs, so it lies behind the titles
 * and takes no room from them. The tabs share the width equally.
 */
const styles = StyleSheet.create({
  track: { flexDirection: "row", marginHorizontal: 15, marginTop: 15, borderRadius: 4 },
  block: { position: "absolute", top: 0, bottom: 0, borderRadius: 4 },
  tab: { flex: 1, minHeight: 46, justifyContent: "center", padding: 5 },
  title: { textAlign: "center" },
});
