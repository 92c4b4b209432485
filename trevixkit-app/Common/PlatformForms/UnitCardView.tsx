/*
 * Draws one choice as a picture card with its title below, and acts as a checkbox for screen
 * readers. It keeps no selection of its own: `isSelected` comes in from the owner, a press goes
 * out through `onPress`, and the look changes only when the owner renders again. `choiceInput`
 * feeds it from the answer held in the field's record.
 */
import { ContentView } from "framework";
import type { FieldUnit } from "platform-client";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { kitText } from "../Registries/kitText";
import { SettingConstants } from "../Registries/SettingConstants";
import { FlexPageStyle } from "../Widgets/FlexPageStyle";

interface UnitCardProps {
  usermetadataunit: FieldUnit;
  isSelected: boolean;
  onPress: () => void;
}

/** One of several choices that can be taken together: its picture, and its title under it. */
export class UnitCardView extends ContentView<
  UnitCardProps,
  object,
  PlainViewModel<UnitCardProps>,
  FlexPageStyle
> {
  constructor(props: UnitCardProps) {
    super(props);
    this.bind(new PlainViewModel(this), new FlexPageStyle(this));
  }

  render() {
    // The title falls back to the label, but `choiceInput` always reports the label, so a changed
    // title leaves answers alone. Without an image the card stays an empty square.
    const { usermetadataunit: choice, isSelected, onPress } = this.props;
    return (
      <Pressable role="checkbox" aria-checked={isSelected} onPress={() => onPress()} style={styles.choice}>
        <View
          style={[
            styles.card,
            { backgroundColor: ColorConstants.COLOR_USERMETADATAS_UNITS_BG },
            SettingConstants.USE_SHADOW_EVERYWHERE_IN_SETTINGS && styles.shadow,
            isSelected ? { borderColor: ColorConstants.COLOR_USERMETADATAS_UNITS_BORDER } : styles.faded,
          ]}
        >
          {choice.image ? ImageHelper.switchImage(choice.image) : null}
        </View>
        <Text adjustsFontSizeToFit numberOfLines={2} style={[kitText("MEDIUM", 15), styles.title]}>
          {choice.title ?? choice.label}
        </Text>
      </Pressable>
    );
  }
}

/**
 * On a row 320 wide, 46% gives 147.2. From about 326 on, the cap of 150 takes over. The border is
 * 1 wide in both states, so selecting a card doesn't shift its content.
 */
const styles = StyleSheet.create({
  /** Two fit in a row also on the narrowest phones. */
  choice: { width: "46%", maxWidth: 150, gap: 6 },
  card: { aspectRatio: 1, borderWidth: 1, borderRadius: 10, overflow: "hidden" },
  shadow: { boxShadow: [{ offsetX: 0, offsetY: 4, blurRadius: 8, color: "rgba(0, 0, 0, 0.1)" }] },
  faded: { opacity: 0.5, borderColor: "transparent" },
  title: { textAlign: "center" },
});
