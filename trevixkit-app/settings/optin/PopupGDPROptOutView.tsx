/*
 * Shows a popup that describes what one kind of consent covers and asks for a confirmation. The
 * caller passes the kind and a handler; the view model turns the kind into a translation key,
 * which the view draws as the description. The button runs `confirm`, which closes the popup and
 * then calls the handler.
 */
import { ContentView } from "framework";
import { GDPRType } from "platform-client";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { MessagePopupStyle } from "../../Common/Popups/MessagePopupStyle";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

interface OptOutProps extends PopupMembers {
  gdprType: GDPRType;
  handleConfirm: () => void;
}

/**
 * As a record over the whole enum it does not compile while a `GDPRType` lacks an entry. The
 * values are translation keys, not texts.
 */
const DESCRIPTIONS: Record<GDPRType, string> = {
  [GDPRType.CORE]: "popup.gdpr.optout.core.description",
  [GDPRType.LOYALTY]: "popup.gdpr.optout.loyalty.description",
  [GDPRType.CC]: "popup.gdpr.optout.cc.description",
  [GDPRType.MARKETING]: "popup.gdpr.optout.marketing.description",
  [GDPRType.TRACKING]: "popup.gdpr.optout.tracking.description",
  [GDPRType.NEWSLETTER]: "popup.gdpr.optout.newsletter.description",
};

class OptOutPopup extends ContentView<OptOutProps, object, PopupGDPROptOutViewModel, MessagePopupStyle> {
  constructor(props: OptOutProps) {
    super(props);
    this.bind(new PopupGDPROptOutViewModel(this), new MessagePopupStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <ScrollView contentContainerStyle={style.container}>
        <View id={POPUP_TITLE} role="heading">
          <TranslationView style={style.title}>popup.gdpr.optout.title</TranslationView>
        </View>
        <TranslationView style={style.description}>{binding.getDescription()}</TranslationView>
        <GenericButtonView
          title={binding.translate("popup.gdpr.optout.confirm")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          onPress={() => binding.confirm()}
        />
      </ScrollView>
    );
  }
}

class PopupGDPROptOutViewModel extends PlainViewModel<OptOutProps> {
  getDescription() {
    return DESCRIPTIONS[this.props().gdprType];
  }

  confirm() {
    // Closing comes first, so the handler runs when the popup has already been told to go. It gets
    // no argument: the caller must know itself which consent was meant.
    this.props().closePopup();
    this.props().handleConfirm();
  }
}

/** Tells a member who withdraws a consent what goes with it. */
export const PopupGDPROptOutView = withPopupContext(OptOutPopup);
