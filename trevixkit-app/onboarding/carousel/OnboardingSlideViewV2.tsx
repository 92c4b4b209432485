import { StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper, type Length } from "../../Common/Pictures/ImageHelper";
import { OnboardingPageConstants as Look, type OnboardingPage } from "../OnboardingPageConstants";

export function OnboardingSlideViewV2({
  title,
  description,
  image,
  titleColor,
}: OnboardingPage & { titleColor?: string }) {
  const colour = titleColor ? { color: titleColor } : undefined;
  return (
    <View style={styles.slide}>
      <View style={Look.IMAGE_CONTAINER}>
        {ImageHelper.switchImage(image, Look.IMAGE_RESIZEMODE, Look.IMAGE_HEIGHT as Length)}
      </View>
      <View style={Look.TOP_CONTAINER_STYLE} />
      <View style={Look.CONTAINER_STYLE}>
        {Boolean(title) && (
          <View role="heading" style={Look.TITLE_CONTAINER_STYLE}>
            <TranslationView style={[Look.TITLE_STYLE, colour]}>{title}</TranslationView>
          </View>
        )}
        {Boolean(description) && (
          <View style={Look.DESCRIPTION_CONTAINER_STYLE}>
            <TranslationView style={[Look.DESCRIPTION_STYLE, colour]}>{description}</TranslationView>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ slide: { ...StyleSheet.absoluteFill, overflow: "hidden" } });
