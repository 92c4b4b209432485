/*
 * Draws one tab: a picture, an unread dot if asked for, and a translated label below. The parent
 * decides which tab is selected and what a press does; nothing is kept here. An item marked as
 * special gets a disc around its picture, whose negative margins keep the layout the same as for a
 * plain tab. Fixed sizes live in the style class, while colours that may change are read at each
 * drawing.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { ModuleHelper } from "../Helpers/ModuleHelper";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { RenderConstants } from "../Registries/RenderConstants";
import { SettingConstants } from "../Registries/SettingConstants";

interface TabbarItemProps {
  /** A value of `ModuleTypes`, or the id of a host's module. */
  moduleType: number;
  selected: boolean;
  onPress: () => void;
  /** Draws the item as the raised one. */
  special?: boolean;
  /** Draws the unread dot. */
  showDott?: boolean;
}

/**
 * Sizes of the picture, of the disc around it and of the white ring around that, in layout points.
 */
const PICTURE = 22;
const DISC = 45;
const RING = 5;
/** So much that the disc takes no more room than the picture in it. */
const overlap = (size: number) => (PICTURE - size) / 2;

/** One tab of the tab bar. A press on the current one does nothing. */
export class TabbarItemCustomView extends ContentView<
  TabbarItemProps,
  object,
  PlainViewModel<TabbarItemProps>,
  TabbarItemStyle
> {
  constructor(props: TabbarItemProps) {
    super(props);
    this.bind(new PlainViewModel(this), new TabbarItemStyle(this));
  }

  render() {
    const { moduleType, selected, onPress, special, showDott } = this.props;
    const { style } = this;
    // The tabs share the full width equally: with five of them, each gets a fifth. Reading the
    // list here keeps the widths right if its length changes.
    const width = ResponsiveHelper.getWidth(100) / SettingConstants.DISPLAY_TABBAR_ORDER.length;
    return (
      <Pressable
        role="tab"
        aria-selected={selected}
        disabled={selected}
        onPress={onPress}
        style={[style.item, { width }]}
      >
        <View style={style.picture}>
          <View style={special && this.disc()}>
            <View style={style.picture}>
              {ImageHelper.switchImage(ModuleHelper.getImages(moduleType, selected), "contain")}
              {showDott && <View style={style.dot} />}
            </View>
          </View>
        </View>
        {/* The bar lives as long as the app, and a host may change these colours meanwhile. */}
        <TranslationView
          style={[
            style.label,
            {
              color: selected
                ? ColorConstants.COLOR_TABBAR_TEXT_SELECTED
                : ColorConstants.COLOR_TABBAR_TEXT_NOTSELECTED,
            },
          ]}
        >
          {ModuleHelper.getTranslations(moduleType)}
        </TranslationView>
      </Pressable>
    );
  }

  /**
   * The styles that turn the picture's holder into a disc. With the setting below on, the disc is
   * neither raised nor coloured, and just centres the picture in a larger box.
   */
  private disc(): ViewStyle[] {
    const { style } = this;
    if (RenderConstants.USE_TAMSROW_ICON_ORDER_MENU) return [style.disc];
    const backgroundColor = this.props.selected
      ? ColorConstants.COLOR_TABBAR_SPECIAL_BG_SELECTED
      : ColorConstants.COLOR_TABBAR_SPECIAL_BG_NOTSELECTED;
    // `raised` must follow `disc`, since it replaces its width, height and margin.
    return [style.disc, style.raised, { backgroundColor }];
  }
}

class TabbarItemStyle extends ContentViewStyle {
  item: ViewStyle = { alignItems: "center", gap: 4, paddingHorizontal: 2 };
  picture: ViewStyle = { width: PICTURE, height: PICTURE };
  /**
   * Takes 45 but gives back 11.5 on each side, as (22 - 45) / 2 = -11.5, so the row sees 22, the
   * size of the picture.
   */
  disc: ViewStyle = {
    width: DISC,
    height: DISC,
    margin: overlap(DISC),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DISC,
  };
  /**
   * The border counts within the size: 45 + 2 * 5 = 55 leaves a disc of 45 inside the ring. The
   * margin becomes (22 - 55) / 2 = -16.5. `bottom` shifts the drawing up by 18 without moving the
   * label.
   */
  raised: ViewStyle = {
    bottom: 18,
    width: DISC + 2 * RING,
    height: DISC + 2 * RING,
    margin: overlap(DISC + 2 * RING),
    borderWidth: RING,
    borderColor: "white",
  };
  /**
   * Starts at the right edge of the picture and rises 4 above it, so it hides nothing of the
   * picture.
   */
  dot: ViewStyle = {
    position: "absolute",
    top: -4,
    right: -8,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: "#D00821",
  };
  label: TextStyle = { fontFamily: FontConstants.FONT_MEDIUM, fontSize: 10, textAlign: "center" };
}
