/*
 * Shows an invitation to the questionnaire with three ways out: open it, decline it for good, or
 * just close the popup. Declining is the one way that stores something. The view gets closePopup
 * through its props, and the exported component is the class wrapped in the popup context. The
 * coin, the scrolling texts and the fixed buttons share one column.
 */
import { Application, ContentView, ContentViewStyle, Managers } from "framework";
import { StorageConstants } from "platform-client";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../Common/Helpers/PlainViewModel";
import { Icon } from "../Common/Pictures/Icon";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../Common/Popups/PopupContext";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { kitText } from "../Common/Registries/kitText";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";

/**
 * Used for both the size of the picture and the margin that lifts it, so the two stay in step.
 */
const COIN = 75;

class InvitationPopup extends ContentView<
  PopupMembers,
  object,
  PopupAdvancedProfileViewModel,
  PopupAdvancedProfileViewStyle
> {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new PopupAdvancedProfileViewModel(this), new PopupAdvancedProfileViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <View style={style.sheet}>
        <View style={style.coin}>
          <Icon of={ImageConstants.COINS_IMAGE} size={COIN} />
        </View>
        <ScrollView contentContainerStyle={style.texts}>
          <View id={POPUP_TITLE} role="heading">
            <TranslationView style={style.title}>popup.advancedprofile.title</TranslationView>
          </View>
          <TranslationView style={style.description}>popup.advancedprofile.description</TranslationView>
        </ScrollView>
        <View style={style.actions}>
          <GenericButtonView
            title={binding.translate("popup.advancedprofile.button")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            onPress={() => binding.navigateTo()}
          />
          <GenericButtonView
            withoutBG
            title={binding.translate("popup.advancedprofile.button.skip")}
            onPress={() => binding.neverAskAgain()}
            styleText={style.skip}
          />
          <CloseButtonView
            reverse={SettingConstants.ADVANCED_PROFILE_POPUP_REMEMBER_ISREVERSE}
            onPress={this.props.closePopup}
            style={style.close}
          />
        </View>
      </View>
    );
  }
}

class PopupAdvancedProfileViewModel extends PlainViewModel<PopupMembers> {
  navigateTo() {
    // The popup is closed before the module is opened. No refusal is stored here, even if the
    // member later leaves the questions unanswered.
    this.closePopUp();
    this.navigateToModule(ModulesConstants.MODULE_ADVANCED_PROFILE, true, {});
  }

  neverAskAgain() {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    // The stored value tells whether to display the invitation, so a refusal is false. Whatever
    // reads this key has to treat a missing value as different from false, or a member who never
    // declined would count as having done so.
    storage.store(StorageConstants.ADVANCED_PROFILE_REMEMBER_DISPLAY_KEY, false);
    this.props().closePopup();
  }
}

class PopupAdvancedProfileViewStyle extends ContentViewStyle {
  /**
   * The coin reaches past the upper edge, so hiding the overflow here would cut off its top half.
   */
  sheet: ViewStyle = {
    flex: 1,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: ColorConstants.BG_COLOR_POPUP_ADVANCEDPROFILE,
  };
  /**
   * Half the coin's size, 75 / 2 = 37.5 points, is pulled above the edge of the sheet, so the edge
   * runs through its middle.
   */
  coin: ViewStyle = { alignSelf: "center", marginTop: -COIN / 2 };
  /**
   * Growing to the height of the scroll view lets short texts spread evenly over the free room.
   * Longer ones exceed that height and scroll, with the gap of 8 still between them.
   */
  texts: ViewStyle = {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 8,
    paddingHorizontal: 25,
    paddingVertical: 8,
  };
  title: TextStyle = { ...kitText("BOLD", 26), textAlign: "center" };
  description: TextStyle = { ...kitText("MEDIUM", 17), textAlign: "center" };
  /**
   * The buttons stand below the scroll view, not inside it, so long texts do not push them out of
   * reach.
   */
  actions: ViewStyle = { paddingHorizontal: 40, paddingBottom: 25 };
  /**
   * Overrides the button's own text colour, as this button is drawn without a background.
   */
  skip: TextStyle = { color: ColorConstants.COLOR_TEXT };
  close: ViewStyle = { alignSelf: "center" };
}

/** Invites the member to answer the questionnaire. */
export const PopupAdvancedProfileView = withPopupContext(InvitationPopup);
