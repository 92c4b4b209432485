/*
 * Draws the bar with a page's title, an optional back arrow before it and an optional item at the
 * right. The props choose which parts appear; the two presses go to separate handlers, and neither
 * receives the press event. Colours, picture and the height of the row come from the registries,
 * so they are the same on all pages that use this bar.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { ReactNode } from "react";
import { Platform, Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ImageConstants } from "../Registries/ImageConstants";
import { SettingConstants } from "../Registries/SettingConstants";

interface PageHeaderProps {
  /** The title: the key of a text, or the text itself when `isTitleTranslation` is false. */
  translation?: string;
  /**
   * False for a text that is no key, such as a name; it is then shown untouched.
   */
  isTitleTranslation?: boolean;
  /** Shows the arrow. Where it leads is the page's to say. */
  back?: boolean;
  /**
   * For the arrow alone. Without it the arrow still shows, but a press does nothing.
   */
  onPress?: () => void;
  rightItem?: ReactNode;
  /** What a screen reader says for it: already translated. */
  rightItemLabel?: string;
  /**
   * Makes the item a button. Without it the item is drawn in a plain view, so one that handles its
   * own press, such as `HeaderSaveItemView`, does not end up as a button within a button.
   * `rightItemLabel` is used only together with this handler.
   */
  onPressRightItem?: () => void;
  shouldAddPaddingTop?: boolean;
}

/** The bar at the top of a page. Its children lie under the row, inside the bar. */
export class PageHeaderView extends ContentView<
  PageHeaderProps,
  object,
  PlainViewModel<PageHeaderProps>,
  PageHeaderViewStyle
> {
  constructor(props: PageHeaderProps) {
    super(props);
    this.bind(new PlainViewModel(this), new PageHeaderViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const {
      translation,
      isTitleTranslation = true,
      back,
      onPress,
      shouldAddPaddingTop,
      children,
    } = this.props;
    const { rightItem, rightItemLabel, onPressRightItem } = this.props;
    return (
      <View style={style.container}>
        <View style={[style.row, shouldAddPaddingTop && style.lowered]}>
          <View style={[style.title, Boolean(rightItem) && style.titleBesideItem]}>
            {back && (
              <Pressable
                role="button"
                aria-label={binding.translate("back")}
                style={style.back}
                onPress={() => onPress?.()}
              >
                <View style={style.arrow}>
                  {ImageHelper.switchImage(ImageConstants.ARROW_BACK_IMAGE, "contain")}
                </View>
              </Pressable>
            )}
            <Text role="heading" style={[style.text, !back && style.textAtTheEdge]} allowFontScaling={false}>
              {translation && isTitleTranslation ? binding.translate(translation) : translation}
            </Text>
          </View>
          {rightItem && onPressRightItem && (
            <Pressable
              role="button"
              aria-label={rightItemLabel}
              style={style.rightItem}
              onPress={() => onPressRightItem()}
            >
              {rightItem}
            </Pressable>
          )}
          {rightItem && !onPressRightItem && <View style={style.rightItem}>{rightItem}</View>}
        </View>
        {children}
      </View>
    );
  }
}

class PageHeaderViewStyle extends ContentViewStyle {
  /**
   * At 100 the bar lies over the page's content, yet under `BusyVeil`, whose 101 lets it take
   * presses on the header too.
   */
  container: ViewStyle = {
    zIndex: 100,
    paddingTop: Platform.OS === "ios" ? 25 : 0,
    backgroundColor: ColorConstants.SETTINGS_HEADER_COLOR,
  };
  /**
   * The minimum height grows with the padding: 104 - 40 leaves 64 points for the content, 78 - 15
   * leaves 63. Change the two together.
   */
  row: ViewStyle = {
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: SettingConstants.HEADER_HAS_PADDING_TOP ? 104 : 78,
    paddingTop: SettingConstants.HEADER_HAS_PADDING_TOP ? 40 : 15,
  };
  /**
   * Replaces the row's own top padding, as it comes later in the style list. Where that is 40
   * already, nothing changes; where it is 15, the content moves down by 25.
   */
  lowered: ViewStyle = { paddingTop: 40 };
  title: ViewStyle = { flexDirection: "row", alignItems: "center", flexShrink: 1, maxWidth: "100%" };
  /**
   * Leaves a quarter of the row to the item, so that a long title wraps instead of pushing it out.
   */
  titleBesideItem: ViewStyle = { maxWidth: "75%" };
  back: ViewStyle = { width: 48, height: 48, alignItems: "center", justifyContent: "center" };
  arrow: ViewStyle = { width: 24, height: 24 };
  text: TextStyle = {
    flexShrink: 1,
    paddingVertical: 6,
    color: ColorConstants.COLOR_HEADER_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: ResponsiveHelper.normalised(17),
  };
  /**
   * Stands in for the room the arrow's box would give the title.
   */
  textAtTheEdge: TextStyle = { paddingLeft: 20 };
  rightItem: ViewStyle = { justifyContent: "center", paddingRight: 15 };
}
