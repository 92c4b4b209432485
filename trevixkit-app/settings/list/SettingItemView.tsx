/*
 * Draws one pressable row from a setting. SettingHelper turns that setting into the texts, the
 * control at the end of the line and the directions of a press, and SettingItemViewModel carries
 * the directions out. The row keeps no state: value and onChangeValue come from the list and go
 * straight on to SettingHelper.getMore.
 */
import { ContentView } from "framework";
import { ActivityIndicator, Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { SettingHelper } from "./SettingHelper";
import { type SettingItemProps, SettingItemViewModel } from "./SettingItemViewModel";
import { SettingItemViewStyle } from "./SettingItemViewStyle";

/** One row of the settings list. */
export class SettingItemView extends ContentView<
  SettingItemProps,
  object,
  SettingItemViewModel,
  SettingItemViewStyle
> {
  constructor(props: SettingItemProps) {
    super(props);
    this.bind(new SettingItemViewModel(this), new SettingItemViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { setting, value, onChangeValue, isLoading } = this.props;
    // Worked out anew at each render, so the press handler below holds the directions of the
    // setting that is in the props now.
    const { module, page, action, data } = SettingHelper.getDirections(setting);
    return (
      <View style={style.container}>
        <Pressable
          role="button"
          onPress={() => binding.onPress(module, page, action, data)}
          style={style.content}
        >
          <View style={style.line}>
            <TranslationView style={style.title}>{SettingHelper.getTranslations(setting)}</TranslationView>
            {SettingHelper.getMore(setting, value, onChangeValue)}
          </View>
          <Text allowFontScaling={false} style={style.description}>
            {SettingHelper.getDescription(setting)}
          </Text>
        </Pressable>
        {isLoading && <ActivityIndicator size="large" style={style.busy} />}
      </View>
    );
  }
}
