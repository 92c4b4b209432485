import { ContentView, ContentViewStyle } from "framework";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { rowFrame } from "../list/rowFrame";

interface LanguageItemProps {
  /** Shown as it is: already translated. */
  text?: string;
  isSelected: boolean;
  onPress: () => void;
}

export class LanguageItemView extends ContentView<
  LanguageItemProps,
  object,
  PlainViewModel<LanguageItemProps>,
  LanguageItemViewStyle
> {
  constructor(props: LanguageItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new LanguageItemViewStyle(this));
  }

  render() {
    const { style } = this;
    const { text, isSelected, onPress } = this.props;
    return (
      <Pressable role="radio" aria-checked={isSelected} onPress={() => onPress()} style={style.container}>
        <View style={style.line}>
          <Text allowFontScaling={false} style={style.label}>
            {text}
          </Text>
          {isSelected && <Icon of={ImageConstants.CHECK_IMAGE} size={22} />}
        </View>
      </Pressable>
    );
  }
}

class LanguageItemViewStyle extends ContentViewStyle {
  container = rowFrame({ paddingVertical: 15 });
  line: ViewStyle = {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: 5,
    paddingHorizontal: 10,
  };
  label: TextStyle = { ...kitText("MEDIUM", 16), lineHeight: 22 };
}
