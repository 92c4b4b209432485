/*
 * Shows the restaurant and the order type above the menu, and reports a press on them to the
 * parent. While loading, a shimmer stands in their place, with the same share of the width and the
 * same height of 53 as the row, so the content below hardly shifts when the store appears. Without
 * a store only the coloured header remains.
 */
import { WithInsets } from "device/safeArea";
import { isDarkColor, StatusBarOver } from "device/statusBar";
import type { OrderTypes, Store } from "platform-client";
import { Platform, StyleSheet, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { StoreItem } from "../restaurants/StoreItem";
import { MenuShimmer } from "./placeholders";

interface MenuHeaderProps {
  store?: Store;
  orderType: OrderTypes;
  onPressOrderType: () => void;
  isLoading: boolean;
}

/** Where, and in which way, the order is placed. */
export function MenuHeaderView({ store, orderType, onPressOrderType, isLoading }: MenuHeaderProps) {
  // On iOS the header reaches under the status bar and makes room for it: an inset of 47 gives 47,
  // a smaller one or none gives 25.
  return (
    <View style={[styles.header, { backgroundColor: ColorConstants.HEADERMENU_BG }]}>
      {Platform.OS === "ios" && (
        <>
          <StatusBarOver isDark={isDarkColor(ColorConstants.HEADERMENU_BG)} />
          <WithInsets>{(insets) => <View style={{ height: Math.max(25, insets?.top ?? 0) }} />}</WithInsets>
        </>
      )}
      {isLoading && <MenuShimmer share={0.92} height={53} />}
      {!isLoading && store && (
        <StoreItem
          store={store}
          orderType={orderType}
          showOrderType
          isEditable
          onPressItem={onPressOrderType}
          style={[styles.row, { backgroundColor: ColorConstants.ORDERTYPE_MENU_BG }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center", paddingVertical: 10 },
  row: { width: "92%", minHeight: 53, borderRadius: 8 },
});
