/*
 * Draws what the map shows at a place: a store's pin with a coloured dot for open or closed, or a
 * cluster's pin with its count. The sizes are exported because the map's pins are described with
 * them too.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";

/**
 * StoreMap spreads this into each store pin, and the view and the picture below use it as well, so
 * the three change together.
 */
export const MARKER = { width: 38, height: 50 };
export const CLUSTER = { width: 50, height: 50 };

/** The pin of a store. `enabled`: it is the chosen one. */
export function StoreMarkerView({ isOpen, enabled }: { isOpen: boolean; enabled: boolean }) {
  const pin = enabled ? ImageConstants.MARKER_ACTIVE_IMAGE : ImageConstants.MARKER_NONACTIVE_IMAGE;
  return (
    <View style={MARKER}>
      <Icon of={pin} size={MARKER.width} height={MARKER.height} />
      <View
        style={[
          styles.dot,
          { backgroundColor: isOpen ? ColorConstants.COLOR_OPEN : ColorConstants.COLOR_CLOSE },
        ]}
      />
    </View>
  );
}

/**
 * The number is laid over the picture and keeps its size whatever font scale the user has set,
 * since it has to fit the pin.
 */
export function ClusterView({ count }: { count: number }) {
  return (
    <View>
      {RenderConstants.CLUSTER_PIN}
      <Text
        style={[styles.count, kitText("BOLD", 13, ColorConstants.COLOR_NUMBER_IN_CLUSTER)]}
        allowFontScaling={false}
      >
        {count}
      </Text>
    </View>
  );
}

/**
 * On a pin 38 wide, the dot reaches from 23 to 33 across and from 5 to 15 down.
 */
const styles = StyleSheet.create({
  dot: { position: "absolute", top: 5, right: 5, width: 10, height: 10, borderRadius: 5 },
  count: { position: "absolute", left: 0, right: 0, bottom: 7, textAlign: "center" },
});
