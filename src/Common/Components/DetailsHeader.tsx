/*
 * Lays a picture over the whole head of a sheet and stacks the rest on it: a shade at the foot,
 * the close button at the top right, the name and the map button below. Later children are drawn
 * over earlier ones, so the picture and the shade must stay first. Both buttons just call the
 * functions the owner supplies.
 */
import { Gradient } from "device/gradient";
import { Picture } from "device/picture";
import { Platform, Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { POPUP_TITLE } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { SeeOnPlanDrawing } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";
import { largestLetters } from "../largestLetters";
import { systemBars } from "../systemBars";
import { ParkGradient } from "./ParkGradient";
import { CloseButton } from "./RoundButton";

interface DetailsHeaderProps {
  picture?: string;
  /**
   * Without a name the heading and its stroke are left out, but their half of the row stays, so
   * the map button keeps to the right.
   */
  name?: string;
  close: () => void;
  showOnMap: () => void;
}

/** Head of a details sheet: the picture, with the name and the way to the map on it. */
export function DetailsHeader({ picture, name, close, showOnMap }: DetailsHeaderProps) {
  const { APP_FONT, BASIC_FONT_COLOR, PRIMARY_COLOR } = AppStyleManager.current;
  // Equals the name's 50% of the row inside its side padding of 20: a window of 390 gives 390 / 2
  // - 20 = 175. The letters shrink to what largestLetters finds for that width and stop at 22.
  const half = useWindowDimensions().width / 2 - 20;
  return (
    <View style={styles.header}>
      <Picture source={picture} style={StyleSheet.absoluteFill} contentFit="cover" />
      <Gradient colors={["#00000000", "#000000A6"]} style={styles.shade} />
      <View style={styles.close}>
        <CloseButton onPress={close} />
      </View>
      <View style={styles.foot}>
        <View style={styles.name}>
          {name && (
            <>
              <Text
                id={POPUP_TITLE}
                role="heading"
                allowFontScaling={false}
                style={[
                  styles.nameText,
                  { fontFamily: APP_FONT, fontSize: Math.min(22, largestLetters(name, half)) },
                ]}
              >
                {name}
              </Text>
              <ParkGradient isOnDark style={styles.bar} />
            </>
          )}
        </View>
        <Pressable role="button" onPress={() => showOnMap()} style={styles.pill}>
          <TranslationView style={[styles.pillText, { color: BASIC_FONT_COLOR, fontFamily: APP_FONT }]}>
            details.seeOnPlan
          </TranslationView>
          <View style={styles.disc}>
            <SeeOnPlanDrawing width={24} height={24} fill={PRIMARY_COLOR} />
          </View>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Height of the pill and side of the disc alike, so that the drawing sits centred in the pill's
 * round right end.
 */
const DISC = 45;

/**
 * The close button's distance is settled at load: 40 on iOS, elsewhere 10 below the system bar, so
 * 34 for a bar of 24.
 */
const styles = StyleSheet.create({
  header: { height: 240, justifyContent: "flex-end" },
  shade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 70 },
  close: { position: "absolute", top: Platform.OS === "ios" ? 40 : 10 + systemBars.top, right: 15 },
  foot: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingBottom: 23,
  },
  name: { flexBasis: "50%", flexShrink: 1 },
  // A name of two lines reaches above the shade.
  nameText: { color: "white", textShadowColor: "black", textShadowRadius: 8 },
  bar: { width: "60%", height: 2, marginTop: 6, borderRadius: 1 },
  pill: {
    height: DISC,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingLeft: 16,
    borderRadius: DISC / 2,
    backgroundColor: "white",
  },
  pillText: { fontSize: 12 },
  disc: { width: DISC, height: DISC, alignItems: "center", justifyContent: "center" },
});
