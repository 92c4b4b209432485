/*
 * Draws the menu's categories as a row of tabs of equal width, with a slider beneath the current
 * one. Two separate inputs move it: the page number scrolls the row, and the animated offset of
 * the pages moves the slider, so the slider follows a finger while the row waits for the page to
 * change. A press is only reported, and the parent decides which page is shown.
 */
import { useEffect, useRef } from "react";
import { Animated, Dimensions, Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { CategoryEntry } from "./categoryList";
import { thumbnailOf } from "./entries";

/**
 * The scroll position, the slider's path and both widths in the styles rely on this one number. A
 * tab of another width would no longer stand over the slider.
 */
const TAB_WIDTH = 100;

interface CategoryBarProps {
  categories: CategoryEntry[];
  page: number;
  /** The position of the pages, which the slider follows. */
  offset: Animated.Value;
  onPress: (category: CategoryEntry) => void;
}

/** Both are white unless a host assigns one of them. */
function sliderColor() {
  const { COLOR_SLIDER, MENU_CATEGORIES_BG, HEADERMENU_SLIDER } = ColorConstants;
  // A slider in the colour of the bar could not be seen, so equal colours fall back to the
  // header's own.
  return COLOR_SLIDER === MENU_CATEGORIES_BG ? HEADERMENU_SLIDER : COLOR_SLIDER;
}

/** The menu's tabs. The current one is kept in the middle, between its neighbours. */
export function CategoryBar({ categories, page, offset, onPress }: CategoryBarProps) {
  const { width } = Dimensions.get("window");
  const scroller = useRef<ScrollView>(null);
  // The middle of the tab minus half a screen. On a width of 400, page 4 gives 450 - 200 = 250.
  // Page 0 would give -150, which is held at 0, so the first tabs stay at the left edge.
  const x = Math.max(0, TAB_WIDTH * (page + 0.5) - width / 2);
  // Runs when the target changes, not with each page: on a width of 400, pages 0 and 1 both give 0
  // and nothing scrolls.
  useEffect(() => {
    scroller.current?.scrollTo({ x, animated: true });
  }, [x]);

  // One screen of pages is one tab for the slider: at a width of 400, an offset of 600 puts it at
  // 150, halfway between the second tab and the third. The range names only the first step, and
  // later pages continue it, as an interpolation extends past its range by default.
  const translateX = offset.interpolate({ inputRange: [0, width], outputRange: [0, TAB_WIDTH] });
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      // Nothing scrolls before it has its size.
      onContentSizeChange={() => scroller.current?.scrollTo({ x, animated: false })}
      style={[styles.bar, { backgroundColor: ColorConstants.MENU_CATEGORIES_BG }]}
    >
      <View>
        <View role="tablist" style={styles.tabs}>
          {categories.map((category, index) => (
            <Tab
              key={category.id}
              category={category}
              isCurrent={index === page}
              onPress={() => onPress(category)}
            />
          ))}
        </View>
        {categories.length > 0 && (
          <Animated.View
            style={[styles.slider, { backgroundColor: sliderColor(), transform: [{ translateX }] }]}
          />
        )}
      </View>
    </ScrollView>
  );
}

function Tab({
  category,
  isCurrent,
  onPress,
}: {
  category: CategoryEntry;
  isCurrent: boolean;
  onPress: () => void;
}) {
  const side = RenderConstants.SIZE_HEADER_MENU_CC;
  // Without this setting the text keeps one colour, and the slider alone shows which tab is
  // current.
  const isColoured = isCurrent && SettingConstants.CHANGE_TEXT_COLOR_HEADER_CATEGORIES;
  const color = isColoured ? sliderColor() : ColorConstants.MENU_CATEGORIES_TEXT;
  return (
    <Pressable role="tab" aria-selected={isCurrent} onPress={onPress} style={styles.tab}>
      {SettingConstants.SHOW_IMAGE_HEADER_CATEGORIES ? (
        <View style={[styles.picture, { width: side, height: side }]}>
          {ImageHelper.switchImage(thumbnailOf(category))}
        </View>
      ) : (
        <View style={styles.noPicture} />
      )}
      <Text numberOfLines={2} style={[styles.title, kitText("REGULAR", 12, color)]}>
        {category.title}
      </Text>
    </Pressable>
  );
}

/**
 * The bar neither grows nor shrinks, so the pages below get the remaining height. The slider sits
 * in the same scrolled box as the tabs and moves along with them.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { flexDirection: "row" },
  tab: { width: TAB_WIDTH, minHeight: 48, alignItems: "center", paddingHorizontal: 4, paddingBottom: 4 },
  picture: { overflow: "hidden", marginTop: 6, marginBottom: 3, borderRadius: 8 },
  noPicture: { height: 15 },
  title: { textAlign: "center" },
  slider: { width: TAB_WIDTH, height: 3 },
});
