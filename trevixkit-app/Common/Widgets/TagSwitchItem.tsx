/*
 * Draws one label that behaves as a radio button, either standing alone or joined with its
 * neighbours into a bar, as a setting decides. The outer pressable carries the reach of a press
 * and the overlap with neighbours, the inner box the look. It keeps no state: whether it is chosen
 * comes in from the owner, and a press merely calls back.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { NavigationAppsHelper } from "../Helpers/NavigationAppsHelper";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { RenderConstants } from "../Registries/RenderConstants";

interface TagSwitchItemProps {
  /** Shown as it is: already translated. */
  title?: string;
  active: boolean;
  handleOnPress: () => void;
  /** The ends of the bar that joined labels form. */
  shouldRadiusLeft?: boolean;
  shouldRadiusRight?: boolean;
  /** Address of a picture above the title. */
  image?: string;
  /**
   * Laid on the inner box, not on the larger area that takes the press.
   */
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** So far above and below the label a press still counts: a thumb needs 44 points. */
const REACH = 5.5;

/** One label of a choice. */
export class TagSwitchItem extends ContentView<
  TagSwitchItemProps,
  object,
  PlainViewModel<TagSwitchItemProps>,
  TagSwitchItemStyle
> {
  constructor(props: TagSwitchItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new TagSwitchItemStyle(this));
  }

  render() {
    const { title, active, handleOnPress, shouldRadiusLeft, shouldRadiusRight, image } = this.props;
    const { style } = this;
    // Any value other than "SPACE" gives the joined bar. The rounded ends apply there alone; a
    // label that stands by itself is round on both sides.
    const isJoined = RenderConstants.SWITCH_STYLE !== "SPACE";
    return (
      <Pressable
        role="radio"
        aria-checked={active}
        aria-label={title}
        onPress={() => handleOnPress()}
        style={[style.reach, isJoined && style.joined]}
      >
        <View
          style={[
            style.item,
            !isJoined && style.alone,
            isJoined && (shouldRadiusLeft ? style.first : shouldRadiusRight && style.last),
            this.props.style,
            NavigationAppsHelper.getShadow(),
            active && style.active,
          ]}
        >
          {image && ImageHelper.switchImage(image, "contain", 60, 60)}
          <Text
            allowFontScaling={false}
            style={[style.title, this.props.styleText, active && style.titleActive]}
          >
            {title}
          </Text>
        </View>
      </Pressable>
    );
  }
}

class TagSwitchItemStyle extends ContentViewStyle {
  /**
   * The negative margin takes back what the padding adds, so the row grows no higher. A one-line
   * title without a picture makes a box of 20 + 2 × 5.5 + 2 × 1 = 33 points, and the reach of 5.5
   * on both sides brings it to 44. Changing the line height, padding or border changes that sum.
   */
  reach: ViewStyle = { paddingVertical: REACH, marginVertical: -REACH };
  item: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 80,
    paddingHorizontal: 12,
    paddingVertical: 5.5,
    borderWidth: 1,
    borderColor: ColorConstants.COLOR_BORDER_SWITCH,
  };
  alone: ViewStyle = { margin: 4, borderRadius: 18, backgroundColor: ColorConstants.COLOR_BACKGROUND_ITEM };
  /** Neighbours lie on each other by the width of a line, so that one line parts them. */
  joined: ViewStyle = { marginRight: -1, marginBottom: -REACH - 1 };
  first: ViewStyle = { borderTopLeftRadius: 5.7, borderBottomLeftRadius: 5.7 };
  last: ViewStyle = { borderTopRightRadius: 5.7, borderBottomRightRadius: 5.7 };
  /**
   * Last in the style list, so that the chosen colours win over the caller's style.
   */
  active: ViewStyle = {
    borderColor: ColorConstants.COLOR_SWITCH,
    backgroundColor: ColorConstants.COLOR_SWITCH,
  };
  title: TextStyle = {
    color: ColorConstants.COLOR_SWITCH_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 16,
    lineHeight: 20,
    textAlign: "center",
  };
  /**
   * Follows the caller's text style in the list and so overrules its colour.
   */
  titleActive: TextStyle = { color: ColorConstants.COLOR_SWITCH_TEXT_ACTIVE };
}
