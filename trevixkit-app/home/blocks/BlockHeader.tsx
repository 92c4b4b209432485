import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

/** The texts are translated already. */
export interface BlockProps {
  title?: string;
  buttonText?: string;
  onPressSeeAll: () => void;
}

interface BlockHeaderProps extends BlockProps {
  isBold?: boolean;
  /** Stands behind the button's text. */
  picture?: ReactNode;
}

/** The title of a block of the home, and the way to all of its kind. */
export function BlockHeader({
  title,
  buttonText,
  onPressSeeAll,
  isBold = FontConstants.IS_LISTVIEW_FONT_BOLD,
  picture,
}: BlockHeaderProps) {
  const titleStyle = kitText(isBold ? "BOLD" : "REGULAR", 22, ColorConstants.COLOR_LIST_HEADER_TEXT);
  return (
    <View style={styles.row}>
      <Text role="heading" style={[styles.title, titleStyle]} allowFontScaling={false}>
        {title}
      </Text>
      <Pressable
        role="button"
        // Several blocks have a button of the same words.
        aria-label={`${buttonText}, ${title}`}
        style={styles.button}
        onPress={() => onPressSeeAll()}
      >
        <Text style={kitText("MEDIUM", 16, ColorConstants.COLOR_BUTTON_SEEALL)} allowFontScaling={false}>
          {buttonText}
        </Text>
        {picture}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 20 },
  title: { flex: 1 },
  button: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 6 },
});
