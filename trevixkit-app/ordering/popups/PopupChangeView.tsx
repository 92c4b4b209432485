/*
 * Asks the user to confirm a change of restaurant or of order type. One Question serves both: the
 * subject picks the texts, and the caller's callback is what happens on agreement. A caller takes
 * changeRestaurantPopup or changeOrderTypePopup, which set the frame around a thin view that fills
 * in the subject. Keeping things as they are, or pressing the close button, only closes the popup.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { MessagePopupViewModel } from "../../Common/Popups/MessagePopupViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

/**
 * Becomes part of the translation keys: "ordertype" leads to
 * "ordering.popup.change.ordertype.title". A further subject would need its own texts for title,
 * desc, keep and change.
 */
type Subject = "restaurant" | "ordertype";

interface QuestionProps extends PopupMembers {
  subject: Subject;
  /**
   * Not wired to the button directly: the press goes through the view model's onClick.
   */
  onClick: () => void;
}

/** Asks before a change that empties the basket. */
class Question extends ContentView<
  QuestionProps,
  object,
  MessagePopupViewModel<QuestionProps>,
  QuestionStyle
> {
  constructor(props: QuestionProps) {
    super(props);
    this.bind(new MessagePopupViewModel(this), new QuestionStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { subject, closePopup } = this.props;
    // Shared by both buttons and spread before their own props, so they keep the same shape and
    // width.
    const button = { rounded: RoundedConstants.ROUNDED_INPUT, style: style.button };
    return (
      <ScrollView contentContainerStyle={style.container}>
        <View id={POPUP_TITLE} role="heading" style={style.band}>
          <TranslationView style={style.title}>{`ordering.popup.change.${subject}.title`}</TranslationView>
        </View>
        <View style={style.band}>
          <TranslationView style={style.text}>{`ordering.popup.change.${subject}.desc`}</TranslationView>
        </View>
        <GenericButtonView
          {...button}
          title={binding.translate(`ordering.popup.change.${subject}.keep`)}
          onPress={closePopup}
        />
        <GenericButtonView
          {...button}
          reverse
          title={binding.translate(`ordering.popup.change.${subject}.change`)}
          onPress={binding.onClick}
        />
        <View style={style.band}>
          <CloseButtonView onPress={closePopup} />
        </View>
      </ScrollView>
    );
  }
}

class QuestionStyle extends ContentViewStyle {
  /**
   * flexGrow lets the content fill the popup when it is short, and scroll when it is taller.
   */
  container: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
  };
  /**
   * Title, text and close button each grow by the same share of the spare height, while the two
   * buttons keep theirs.
   */
  band: ViewStyle = { flexGrow: 1, justifyContent: "center" };
  title: TextStyle = { ...kitText("BOLD", 20), textAlign: "center" };
  text: TextStyle = { ...kitText("REGULAR", 16), textAlign: "center" };
  button: ViewStyle = { width: ResponsiveHelper.getWidth(75), paddingHorizontal: 10 };
}

/**
 * Wrapped once here, at module level, so that both views below use the same component type and
 * none is created during a render.
 */
const FramedQuestion = withPopupContext(Question);

/**
 * The popup's members are optional here. Those that are given travel on in frame to the question.
 */
interface ChangeProps extends Partial<PopupMembers> {
  /** Runs when the user agrees, while the popup closes. */
  changeRestaurant: () => void;
}

/**
 * Renames the callback: what callers know as changeRestaurant reaches the question as onClick.
 */
export function PopupChangeRestaurantView({ changeRestaurant, ...frame }: ChangeProps) {
  return <FramedQuestion {...frame} subject="restaurant" onClick={changeRestaurant} />;
}

/**
 * The callback is called changeRestaurant here too, although it carries out the change of order
 * type.
 */
export function PopupChangeOrderTypeView({ changeRestaurant, ...frame }: ChangeProps) {
  return <FramedQuestion {...frame} subject="ordertype" onClick={changeRestaurant} />;
}

/** The two in their frames, ready to be shown. */
export const changeRestaurantPopup = (change: () => void) => (
  <PopupGenericView height="45">
    <PopupChangeRestaurantView changeRestaurant={change} />
  </PopupGenericView>
);

/**
 * The argument is the action for agreement alone; nothing is called back when the user keeps the
 * current type.
 */
export const changeOrderTypePopup = (change: () => void) => (
  <PopupGenericView height="45">
    <PopupChangeOrderTypeView changeRestaurant={change} />
  </PopupGenericView>
);
