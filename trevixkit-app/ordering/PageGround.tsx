import { pageUnder } from "device/focus";
import { GuestHelper } from "platform-client";
import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { ImageHelper, type ImageValue } from "../Common/Pictures/ImageHelper";

/**
 * Of the pages that lead to the menu: the host's picture, under a veil of its colour. Over all that, a guest finds
 * the sign-in.
 */
export function PageGround({
  picture,
  color,
  children,
}: {
  picture: ImageValue;
  color: string;
  children: ReactNode;
}) {
  return (
    <View {...pageUnder(Boolean(GuestHelper.getGuest()))} style={styles.page}>
      <View style={StyleSheet.absoluteFill}>{ImageHelper.switchImage(picture, "cover")}</View>
      <View style={[styles.veil, { backgroundColor: color }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  veil: { flex: 1, paddingTop: Platform.OS === "ios" ? 30 : 0 },
});
