import type { CategoryTypes } from "platform-client";
import { type ReactNode, useEffect, useRef } from "react";
import {
  Animated,
  Dimensions,
  type LayoutChangeEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

export interface CategoryTabsProps {
  filtered: CategoryTypes[];
  /** Such a category gets no tab. */
  isEmpty: (category: CategoryTypes) => boolean;
  page?: CategoryTypes;
  /** Of the bar under the tabs. */
  position: number | Animated.AnimatedInterpolation<number>;
  /** The index counts the tabs. */
  onCategoryPress: (index: number, category: CategoryTypes) => void;
  handleOnLayout: (index: number, event: LayoutChangeEvent) => void;
  scrollEnable: boolean;
}

interface Look {
  backgroundColor: string;
  tab: (category: CategoryTypes, isCurrent: boolean) => ReactNode;
}

/** The row and the bar of both category headers. */
export function CategoryTabs({ backgroundColor, tab, ...props }: CategoryTabsProps & Look) {
  const { filtered, isEmpty, page, position, onCategoryPress, handleOnLayout, scrollEnable } = props;
  const { LENGTH_CATEGORY, LENGTH_SLIDER_CATEGORY } = SettingConstants;
  const tabs = filtered.filter((category) => !isEmpty(category));
  const row = useRef<ScrollView>(null);
  const middle = (tabs.indexOf(page as CategoryTypes) + 0.5) * LENGTH_CATEGORY;
  // A swipe may lead to a tab that lies outside the window.
  useEffect(() => {
    if (scrollEnable) row.current?.scrollTo({ x: Math.max(0, middle - Dimensions.get("window").width / 2) });
  }, [scrollEnable, middle]);

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={scrollEnable}
      showsHorizontalScrollIndicator={false}
      style={[styles.scroller, { backgroundColor }]}
      contentContainerStyle={styles.content}
    >
      <View role="tablist" style={styles.row}>
        {tabs.map((category, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab that has moved must report its size for its new place
            key={`${index} ${category}`}
            role="tab"
            aria-selected={category === page}
            onPress={() => onCategoryPress(index, category)}
            onLayout={(event) => handleOnLayout(index, event)}
            style={[styles.tab, { width: LENGTH_CATEGORY }]}
          >
            {tab(category, category === page)}
          </Pressable>
        ))}
      </View>
      <Animated.View
        testID="tab-bar"
        style={{
          width: LENGTH_SLIDER_CATEGORY,
          height: 2,
          backgroundColor: tabs.length ? ColorConstants.COLOR_SLIDER : undefined,
          transform: [{ translateX: position }],
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 0 },
  content: { minWidth: "100%", flexDirection: "column", overflow: "hidden" },
  /** Holds its room while the lists are on their way. */
  row: { minHeight: 48, flexDirection: "row" },
  tab: { alignItems: "center", justifyContent: "center" },
});
