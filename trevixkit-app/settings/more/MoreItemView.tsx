/*
 * Draws one row of the more menu as a button that slides in after its delay. What it shows comes
 * from `MoreHelper` and the view model, and a press hands the row's type and the loyalty flag to
 * `onPressItem`, which decides where it leads. The host's setting constants choose the icon and
 * the shadow.
 */
import { ContentView } from "framework";
import { Pressable, Text, View } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";
import { MoreHelper } from "./MoreHelper";
import { type MoreItemProps, MoreItemViewModel } from "./MoreItemViewModel";
import { MoreItemViewStyle } from "./MoreItemViewStyle";

/** One row of the more menu. */
export class MoreItemView extends ContentView<MoreItemProps, object, MoreItemViewModel, MoreItemViewStyle> {
  constructor(props: MoreItemProps) {
    super(props);
    this.bind(new MoreItemViewModel(this), new MoreItemViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { more, isLoyalty, delay } = this.props;
    // With "logo" the row's picture stands before the label, with "arrow" an arrow stands after
    // it, and with another value the label stands alone.
    const { SETTING_ITEM_TYPE, USE_SHADOW_EVERYWHERE_IN_SETTINGS } = SettingConstants;
    // A row that lacks consent is dimmed but not disabled: its press must still get through,
    // because that is what asks for the consent. The `style` prop comes last and so overrides the
    // container's own padding.
    return (
      <View style={[style.container, this.props.style]}>
        <AnimatedView side={AnimationConstants.ANIMATION_SETTINGS} delay={delay}>
          <Pressable
            role="button"
            onPress={() => binding.onPressItem(more, isLoyalty)}
            style={[
              style.row,
              USE_SHADOW_EVERYWHERE_IN_SETTINGS && style.shadow,
              binding.lacksConsent(more, isLoyalty) && style.dimmed,
            ]}
          >
            {SETTING_ITEM_TYPE === "logo" && <Icon of={MoreHelper.getImage(more)} size={22} />}
            <Text allowFontScaling={false} numberOfLines={2} style={style.label}>
              {binding.getLabel()}
            </Text>
            {SETTING_ITEM_TYPE === "arrow" && <Icon of={ImageConstants.ARROW_MORE_IMAGE} size={12} />}
          </Pressable>
        </AnimatedView>
      </View>
    );
  }
}
