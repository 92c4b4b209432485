/*
 * Draws a sheet with a heading, a switch of tags and three buttons, and leaves the decisions to
 * its view model. A tap on a tag goes to changeTag, which puts it in the state, and the next
 * render hands it back to the switch as selectedLabel. The main button runs navigateTo and the
 * skip button neverAskAgain, while the close button calls closePopup directly and so stores
 * nothing here.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { atMost, kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TagSwitch } from "../../Common/Widgets/TagSwitch";
import {
  type PopupRewardTagProps,
  type PopupRewardTagState,
  PopupRewardTagViewModel,
} from "./PopupRewardTagViewModel";

class PopupRewardTag extends ContentView<
  PopupRewardTagProps,
  PopupRewardTagState,
  PopupRewardTagViewModel,
  PopupRewardTagStyle
> {
  constructor(props: PopupRewardTagProps) {
    super(props);
    // PopupRewardTagStyle is declared below this class, which works because the constructor runs
    // only after the whole module has been evaluated.
    this.bind(new PopupRewardTagViewModel(this), new PopupRewardTagStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { tags, closePopup } = this.props;
    return (
      <ScrollView bounces={false} contentContainerStyle={style.column}>
        <View id={POPUP_TITLE} role="heading" style={style.heading}>
          <TranslationView style={style.title}>popup.rewardtag.title</TranslationView>
        </View>
        <View style={style.tags}>
          <TagSwitch
            allLabels={tags}
            styleText={style.tag}
            selectedLabel={this.state.selectedtag}
            changeLabel={binding.changeTag}
          />
        </View>
        <View style={style.actions}>
          <GenericButtonView
            title={binding.translate("popup.rewardtag.button")}
            onPress={binding.navigateTo}
          />
          <GenericButtonView
            withoutBG
            title={binding.translate("popup.rewardtag.button.skip")}
            styleText={style.skip}
            onPress={binding.neverAskAgain}
          />
          <CloseButtonView
            reverse={SettingConstants.ADVANCED_PROFILE_POPUP_REMEMBER_ISREVERSE}
            onPress={closePopup}
          />
        </View>
      </ScrollView>
    );
  }
}

/** Asks which kind of rewards the member wants to see. */
export const PopupRewardTagView = withPopupContext(PopupRewardTag);

/** Each band takes the room it needs first; on a small phone the sheet scrolls. */
class PopupRewardTagStyle extends ContentViewStyle {
  column: ViewStyle = {
    flexGrow: 1,
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 12,
  };
  /**
   * The three flexGrow numbers are shares of the height left over, not percentages: they add up to
   * 92, so of 92 spare points the heading gets 27, the tags 25 and the actions 40. With content
   * taller than the sheet nothing is left to share and the column scrolls.
   */
  heading: ViewStyle = { flexGrow: 27, justifyContent: "center" };
  tags: ViewStyle = { flexGrow: 25, alignItems: "center", justifyContent: "center" };
  actions: ViewStyle = { flexGrow: 40, alignItems: "center", justifyContent: "space-evenly" };
  title: TextStyle = {
    ...kitText("BOLD", atMost(26)),
    textAlign: "center",
  };
  /**
   * The scaled size is capped: a result of 18 gives 16, one of 15 stays 15.
   */
  tag: TextStyle = { fontSize: Math.min(16, FontConstants.scaleFont(14)) };
  skip: TextStyle = { color: ColorConstants.COLOR_TEXT_SKIP };
}
