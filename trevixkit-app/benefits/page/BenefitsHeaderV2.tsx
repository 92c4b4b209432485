/*
 * Draws the category header as icons with names below. CategoryTabs receives the props, lays out
 * the row and the bar, and calls back for the content of each tab, telling whether it is the
 * current one. That flag picks both the icon and the text style.
 */
import { ContentView, ContentViewStyle } from "framework";
import { CategoryTypeHelper, type CategoryTypes } from "platform-client";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { CategoryTabs, type CategoryTabsProps } from "./CategoryTabs";

/** The categories as icons over their names. */
export class BenefitsHeaderV2 extends ContentView<
  CategoryTabsProps,
  object,
  PlainViewModel<CategoryTabsProps>,
  BenefitsHeaderV2Style
> {
  constructor(props: CategoryTabsProps) {
    super(props);
    this.bind(new PlainViewModel(this), new BenefitsHeaderV2Style(this));
  }

  render() {
    return (
      <CategoryTabs
        {...this.props}
        backgroundColor={ColorConstants.BG_COLOR_BENEFITS_CATEGORIES_SECTION}
        tab={(category, isCurrent) => this.tab(category, isCurrent)}
      />
    );
  }

  private tab(category: CategoryTypes, isCurrent: boolean) {
    const { style } = this;
    // Taken off the helper, these functions are called without it as their "this", so they must
    // not come to depend on it.
    const { getImagesSelected, getImagesNotSelected, changeCategoryTypeToTranslation } = CategoryTypeHelper;
    return (
      <View style={style.tab}>
        <Icon of={(isCurrent ? getImagesSelected : getImagesNotSelected)(category)} size={20} />
        <TranslationView style={[style.label, isCurrent && style.current]}>
          {changeCategoryTypeToTranslation(category)}
        </TranslationView>
      </View>
    );
  }
}

class BenefitsHeaderV2Style extends ContentViewStyle {
  /**
   * The tab's content is centred and would be as wide as its text; maxWidth holds a long name
   * within the tab, where it can wrap. Icon, gap and padding take 20 + 4 + 15 = 39 of the height
   * before the text.
   */
  tab: ViewStyle = { flexGrow: 1, maxWidth: "100%", alignItems: "center", gap: 4, paddingVertical: 7.5 };
  label: TextStyle = {
    color: ColorConstants.CATEGORY_TEXT_NOT_SELECTED,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 12,
    textAlign: "center",
  };
  /**
   * Overrides colour and font of the label; size and alignment stay.
   */
  current: TextStyle = { color: ColorConstants.CATEGORY_TEXT, fontFamily: FontConstants.FONT_BOLD };
}
