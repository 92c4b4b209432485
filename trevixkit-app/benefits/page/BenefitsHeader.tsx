/*
 * Draws the category header in words. The component hands its props on to CategoryTabs, which lays
 * out the row and the bar, and adds just the background and a function that draws one label. The
 * style sizes that label to the width of a tab.
 */
import { ContentView, ContentViewStyle } from "framework";
import { CategoryTypeHelper } from "platform-client";
import type { TextStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { CategoryTabs, type CategoryTabsProps } from "./CategoryTabs";

/** The categories as words in capitals. */
export class BenefitsHeader extends ContentView<
  CategoryTabsProps,
  object,
  PlainViewModel<CategoryTabsProps>,
  BenefitsHeaderStyle
> {
  constructor(props: CategoryTabsProps) {
    super(props);
    this.bind(new PlainViewModel(this), new BenefitsHeaderStyle(this));
  }

  render() {
    return (
      <CategoryTabs
        {...this.props}
        backgroundColor={ColorConstants.SETTINGS_HEADER_COLOR}
        tab={(category, isCurrent) => (
          <TranslationView upperCase style={[this.style.label, isCurrent && this.style.current]}>
            {CategoryTypeHelper.changeCategoryTypeToTranslation(category)}
          </TranslationView>
        )}
      />
    );
  }
}

/** The width of a long word in bold capitals, such as "RÉCOMPENSES", in font sizes. */
const LONG_WORD = 9.5;

/**
 * The font size is the tab width divided by LONG_WORD, at most 16: a tab 114 wide gives 12, and
 * from 152 upwards the limit holds. It is worked out when the style is constructed.
 */
class BenefitsHeaderStyle extends ContentViewStyle {
  label: TextStyle = {
    color: ColorConstants.COLOR_HEADER_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: Math.min(16, SettingConstants.LENGTH_CATEGORY / LONG_WORD),
    textAlign: "center",
  };
  /**
   * Laid over the label, it changes the font alone; the size already allows for bold.
   */
  current: TextStyle = { fontFamily: FontConstants.FONT_BOLD };
}
