import { StatusBarOver } from "device/statusBar";
import type { ReactNode } from "react";
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { ImageHelper, type ImageValue } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";

const SIZE = 120;

interface StatusPageProps {
  /** Lies on a tile at the top. An animation plays in a loop. */
  picture: ImageValue;
  contentStyle: ViewStyle;
  children: ReactNode;
}

/** The coloured ground of the second version's pages. */
export function StatusPage({ picture, contentStyle, children }: StatusPageProps) {
  return (
    <ScrollView
      style={{ backgroundColor: ColorConstants.BACKGROUND_PAYMENT_RESULT_V2 }}
      contentContainerStyle={contentStyle}
    >
      {/* On Android the host keeps a band of its own under the bar. */}
      {Platform.OS === "ios" && <StatusBarOver isDark />}
      <View style={[styles.tile, { backgroundColor: ColorConstants.BACKGROUND_PAYMENT_RESULT_TOP_IMAGE }]}>
        <View style={styles.picture}>
          {ImageHelper.switchImage(picture, "contain", SIZE, SIZE, undefined, true)}
        </View>
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    height: 170,
    minWidth: 170,
    borderRadius: 27,
  },
  picture: { width: SIZE, height: SIZE },
});
