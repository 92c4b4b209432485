/*
 * Draws the face of a switch button, a picture followed by a translated text in a pill, and
 * exports the place where such a button floats over its page. The face handles no press: whoever
 * uses it wraps it in something that does and gives that wrapper switchPlace.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

/** The button from the map to the list and the one back lie in the same place. */
export const switchPlace: ViewStyle = {
  position: "absolute",
  bottom: 24,
  alignSelf: "center",
  borderRadius: 23,
};

/**
 * The text goes to TranslationView as its child, so callers hand over what that component
 * translates.
 */
export function SwitchFace({ image, text }: { image: ImageValue; text: string }) {
  return (
    <View style={[styles.face, { backgroundColor: ColorConstants.BG_STORE_BUTTON_LIST }]}>
      <Icon of={image} size={18} />
      <TranslationView style={kitText("MEDIUM", 16, ColorConstants.STORE_BUTTON_TEXT)}>
        {text}
      </TranslationView>
    </View>
  );
}

/**
 * The radius is half of the height 46 and equals the one in switchPlace, so wrapper and face share
 * one outline.
 */
const styles = StyleSheet.create({
  face: {
    minWidth: 95,
    height: 46,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 23,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.2)",
  },
});
