import { WithInsets } from "device/safeArea";
import type { ReactNode } from "react";
import { Platform, View } from "react-native";

interface IosEdgesProps {
  /** The page has a bar of its own at its foot, which keeps that edge. */
  topOnly?: boolean;
  children: ReactNode;
}

/** Fills a page without a header, and keeps clear of an iPhone's edges. Android's are kept by the host. */
export function IosEdges({ topOnly, children }: IosEdgesProps) {
  return (
    <WithInsets>
      {(insets) => {
        const { top = 0, bottom = 0 } = (Platform.OS === "ios" && insets) || {};
        return (
          <View
            pointerEvents="box-none"
            style={{ flex: 1, paddingTop: top, paddingBottom: topOnly ? 0 : bottom }}
          >
            {children}
          </View>
        );
      }}
    </WithInsets>
  );
}
