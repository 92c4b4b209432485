/*
 * Explains an order type in a popup: a picture with a curved lower edge, the numbered steps and
 * two ways to go on. Both ways close the popup, but only the link below the button first records
 * that this order type's introduction is to be skipped. `showOrderingOnboarding` asks for that
 * record before it opens the popup again. The steps and the spoken title both follow from the
 * `orderType` prop.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type OrderTypes, ResponsiveHelper } from "platform-client";
import { Pressable, ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { OrderingOnboardingHelper } from "../OrderingOnboardingHelper";
import { OrderTypeHelper } from "../orderType/OrderTypeHelper";
import { OrderingOnboardingStepView } from "./OrderingOnboardingStepView";

interface OnboardingProps extends PopupMembers {
  orderType: OrderTypes;
}

class PopupOrderingOnboarding extends ContentView<
  OnboardingProps,
  object,
  PopupOrderingOnboardingViewModel,
  PopupOrderingOnboardingViewStyle
> {
  constructor(props: OnboardingProps) {
    super(props);
    this.bind(new PopupOrderingOnboardingViewModel(this), new PopupOrderingOnboardingViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // `closePopup` serves the close button and the start button alike, so neither leaves a record
    // and the introduction can appear again. A step's translation key is also its React key, so
    // the steps of one order type need different keys.
    const { orderType, closePopup } = this.props;
    return (
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={style.head}>
          <View style={style.circle}>
            <View
              id={POPUP_TITLE}
              role="img"
              aria-label={binding.translate(OrderTypeHelper.getTranslations(orderType))}
              style={style.picture}
            >
              {ImageHelper.switchImage(ImageConstants.ORDERING_ONBOARDING_IMAGE, "cover")}
            </View>
          </View>
          <CloseButtonView onPress={closePopup} style={style.close} />
        </View>
        <View style={style.steps}>
          {OrderingOnboardingHelper.getSteps(orderType).map(({ key, logo }, index) => (
            <OrderingOnboardingStepView key={key} step={index} text={binding.translate(key)} logo={logo} />
          ))}
          <GenericButtonView
            title={binding.translate("ordering.onboarding.start")}
            onPress={closePopup}
            rounded={RoundedConstants.ROUNDED_INPUT}
            style={style.start}
          />
          <Pressable role="button" onPress={binding.startAndSkip} style={style.skip}>
            <TranslationView style={style.link}>
              ordering.onboarding.startanddonotdisplayagain
            </TranslationView>
          </Pressable>
        </View>
      </ScrollView>
    );
  }
}

class PopupOrderingOnboardingViewModel extends PlainViewModel<OnboardingProps> {
  /**
   * An arrow function, because it is handed to `onPress` without its object and still needs
   * `this`. The skip is stored for the current order type alone; the others keep their
   * introduction.
   */
  startAndSkip = () => {
    OrderingOnboardingHelper.setHasSkipped(this.props().orderType);
    this.props().closePopup();
  };
}

class PopupOrderingOnboardingViewStyle extends ContentViewStyle {
  /**
   * This and `diameter` have to stay above the other fields, which compute their sizes from them
   * as the object is built.
   */
  private readonly width = ResponsiveHelper.getWidth(100);
  /**
   * Far wider than the screen, so that only a gentle arc is visible. Should the full height be 800
   * and the width 400, the diameter is 1200: the circle begins at 280 - 1200 = -920 from the top
   * and (400 - 1200) / 2 = -400 from the left. Its lowest point is then at 280, and at the
   * screen's sides the edge lies about 34 higher.
   */
  private readonly diameter = ResponsiveHelper.getHeight(100) + 400;

  /**
   * Taller than the picture's 35, which leaves a strip below the curve before the steps begin.
   * Clipping hides the rest of the huge circle.
   */
  head: ViewStyle = { height: ResponsiveHelper.getHeight(40), overflow: "hidden" };
  /** The picture is seen through its lowest part, which gives it a curved edge. */
  circle: ViewStyle = {
    position: "absolute",
    top: ResponsiveHelper.getHeight(35) - this.diameter,
    left: (this.width - this.diameter) / 2,
    width: this.diameter,
    height: this.diameter,
    alignItems: "center",
    justifyContent: "flex-end",
    borderRadius: this.diameter / 2,
    overflow: "hidden",
  };
  /**
   * As high as the visible part of the circle and pushed to its bottom, so the picture starts at
   * the top of the head.
   */
  picture: ViewStyle = { width: this.width, height: ResponsiveHelper.getHeight(35) };
  close: ViewStyle = {
    position: "absolute",
    top: ResponsiveHelper.getHeight(5),
    right: "5%",
  };
  /**
   * A minimum, not a fixed height: a few steps are spread over the space, while many make the
   * block grow and the popup scroll.
   */
  steps: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight(55),
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 8,
  };
  /**
   * Centred by `steps`, the button keeps 50 free on either side.
   */
  start: ViewStyle = { width: this.width - 100 };
  skip: ViewStyle = { paddingHorizontal: 20, paddingVertical: 12 };
  link: TextStyle = { ...kitText("MEDIUM", 13), textAlign: "center", textDecorationLine: "underline" };
}

/** How ordering goes with one order type, step by step. */
export const PopupOrderingOnboardingView = withPopupContext(PopupOrderingOnboarding);
