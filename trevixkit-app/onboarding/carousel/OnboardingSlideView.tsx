import { StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import type { OnboardingPage } from "../OnboardingPageConstants";

export function OnboardingSlideView({ title, description, image }: OnboardingPage) {
  const color = ColorConstants.COLOR_TEXT;
  return (
    <View style={styles.slide}>
      <View style={styles.picture}>{ImageHelper.switchImage(image, "contain")}</View>
      <View style={styles.texts}>
        <View role="heading">
          <TranslationView style={[styles.title, { color, fontFamily: FontConstants.FONT_BOLD }]}>
            {title}
          </TranslationView>
        </View>
        <TranslationView style={[styles.description, { color, fontFamily: FontConstants.FONT_REGULAR }]}>
          {description}
        </TranslationView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: StyleSheet.absoluteFill,
  /** Gives way to a long text on a small screen. */
  picture: { flex: 1, width: "80%", alignSelf: "center", alignItems: "center", justifyContent: "flex-end" },
  texts: { minHeight: "35%", gap: 12, paddingHorizontal: 20, paddingTop: 20 },
  title: { fontSize: 26, textAlign: "center" },
  description: { fontSize: 20, textAlign: "center" },
});
