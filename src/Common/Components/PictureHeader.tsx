import { Picture } from "device/picture";
import { StatusBarOver } from "device/statusBar";
import type { ReactNode } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import { AppStyleManager } from "../AppStyleManager";
import { screenEdges } from "../systemBars";
import { BACK_PILL_ROOM, BackPill } from "./BackPill";
import { BarredTitle } from "./BarredTitle";

interface PictureHeaderProps {
  picture?: string;
  title?: string;
  /** Darkens a picture that was not made to be written on. */
  isVeiled?: boolean;
  /** Without it the header has no way back. */
  onBack?: () => void;
  /** Lies over the header, and may reach beyond its lower edge. */
  children?: ReactNode;
}

/** The head of the shop's and the members' pages. */
export function PictureHeader({ picture, title, isVeiled, onBack, children }: PictureHeaderProps) {
  return (
    <View style={[styles.header, { backgroundColor: AppStyleManager.current.COLOR_31 }]}>
      <StatusBarOver isDark />
      <Picture source={picture} style={StyleSheet.absoluteFill} />
      {isVeiled && <View style={styles.veil} />}
      <BarredTitle isOnDark style={styles.title}>
        {title}
      </BarredTitle>
      {onBack && <BackPill onPress={onBack} />}
      {children}
    </View>
  );
}

const isLowScreen = Dimensions.get("window").height < 700;

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    minHeight: screenEdges.top + (isLowScreen ? 116 : 160),
    paddingTop: BACK_PILL_ROOM + 4,
    paddingBottom: isLowScreen ? 20 : 36,
    paddingHorizontal: 20,
    justifyContent: "center",
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.3)" },
  title: { fontSize: isLowScreen ? 21 : 26 },
});
