/*
 * Draws the centred title and text that head one benefits category. Rewards can also get a button
 * that opens the send-points popup and a link to the history page, each behind its own setting.
 * The view builds the translation keys from the category and leaves presses to its view model.
 * Sections come in through getDescription, which gives undefined where the host's map has nothing
 * truthy for the category, so that their list gets no row for it.
 */
import { ContentView, ContentViewModel } from "framework";
import { CategoryTypes } from "platform-client";
import { Platform, Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { SendPointsPopup } from "../sendPoints/SendPointsPopup";
import { BenefitDescriptionViewStyle } from "./BenefitDescriptionViewStyle";

interface DescriptionProps {
  category: CategoryTypes;
}

/** Introduces a category at the head of its list. */
export class BenefitDescriptionView extends ContentView<
  DescriptionProps,
  object,
  BenefitDescriptionViewModel,
  BenefitDescriptionViewStyle
> {
  constructor(props: DescriptionProps) {
    super(props);
    this.bind(new BenefitDescriptionViewModel(this), new BenefitDescriptionViewStyle(this));
  }

  render() {
    const { style } = this;
    // The lookup by value gives the member's name: REWARDS becomes rewards, and the title's key
    // benefits.description.rewards.title. A renamed member needs its translations renamed too.
    const name = CategoryTypes[this.props.category].toLowerCase();
    const isRewards = this.props.category === CategoryTypes.REWARDS;
    return (
      <View style={style.block}>
        <TranslationView style={style.title}>{`benefits.description.${name}.title`}</TranslationView>
        <TranslationView
          style={style.description}
        >{`benefits.description.${name}.description`}</TranslationView>
        {isRewards && SettingConstants.SHOW_BENEFITS_SHARE_POINTS && this.shareButton()}
        {isRewards && SettingConstants.SHOW_BENEFITS_HISTORY && this.historyLink()}
      </View>
    );
  }

  /**
   * The button is 25 high; the slop of 10 on each side makes 45 of it to touch.
   */
  private shareButton() {
    const { binding, style } = this;
    return (
      <Pressable role="button" hitSlop={10} style={style.share} onPress={() => binding.showPopUpSendPoints()}>
        <View style={style.disc}>
          <Icon of={ImageConstants.SHARE_POINTS} size={20} />
        </View>
        <TranslationView style={style.shareText}>benefits.description.sharebutton.title</TranslationView>
      </Pressable>
    );
  }

  /**
   * The arrow is drawn only for the setting "arrow"; the row itself stays pressable without it.
   */
  private historyLink() {
    const { binding, style } = this;
    return (
      <Pressable
        role="button"
        style={style.history}
        onPress={() => binding.navigateToModulePage(ModulesConstants.MODULE_SETTINGS, "historic")}
      >
        <Icon of={ImageConstants.HISTORY_IMAGE} size={22} />
        <TranslationView style={style.historyText}>benefits.description.history.title</TranslationView>
        {SettingConstants.SETTING_ITEM_TYPE === "arrow" && (
          <Icon of={ImageConstants.ARROW_MORE_IMAGE} size={12} />
        )}
      </Pressable>
    );
  }
}

class BenefitDescriptionViewModel extends ContentViewModel<DescriptionProps> {
  showPopUpSendPoints() {
    // The 5 more outside iOS go with the top margin of getHeight(5) that SendPointsPopupStyle
    // gives its window there, so change both together.
    this.showPopUp(
      <PopupGenericView height={Platform.OS === "ios" ? "100" : "105"}>
        <SendPointsPopup />
      </PopupGenericView>,
    );
  }
}

/** For the categories to which the host gives one. */
export const getDescription = (category: CategoryTypes) =>
  SettingConstants.LIST_SHOW_BENEFITS_DESCRIPTION.get(category) ? (
    <BenefitDescriptionView category={category} />
  ) : undefined;
