/*
 * Shows the benefits of one category in a carousel, with the coin balance above them if the
 * settings ask for it. When a card comes to rest, activateItem stores its place, and the update
 * that follows lets the view model ask for that card's code. Once the code is there the page
 * renders again, and cardProps() hands it to the card.
 */
import { ContentView, ContentViewStyle } from "framework";
import { PointsHelpers } from "platform-client";
import { Platform, View, type ViewStyle } from "react-native";
import { withStyleContext } from "../../Common/Contexts/StyleContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { CoinsView } from "../coins/CoinsView";
import { BenefitCarousel } from "./BenefitCarousel";
import { BenefitDetailCard } from "./BenefitDetailCard";
import { BenefitDetailsViewModel, type DetailsProps, type DetailsState } from "./BenefitDetailsViewModel";

class BenefitDetails extends ContentView<
  DetailsProps,
  DetailsState,
  BenefitDetailsViewModel,
  BenefitDetailsStyle
> {
  constructor(props: DetailsProps) {
    super(props);
    this.bind(new BenefitDetailsViewModel(this), new BenefitDetailsStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { cards } = this.state;
    // Without cards the view model leaves for the benefits page as soon as this one is mounted, so
    // nothing is drawn in between.
    if (!cards) return null;
    return (
      <View style={style.page}>
        <BenefitCarousel
          cards={cards}
          onRest={binding.activateItem}
          card={(benefit) => <BenefitDetailCard {...binding.cardProps(cards, benefit)} />}
        />
        {SettingConstants.COIN_TO_TOP && (
          <CoinsView type="medium" points={PointsHelpers.getPoints()} absolute style={style.balance} />
        )}
      </View>
    );
  }
}

/** The benefits of one category as cards side by side, opened on the chosen one. */
export const BenefitDetailsView = withStyleContext(BenefitDetails);

const isIos = Platform.OS === "ios";

class BenefitDetailsStyle extends ContentViewStyle {
  page: ViewStyle = {
    flex: 1,
    paddingTop: isIos ? 40 : 0,
    paddingBottom: isIos ? 15 : 0,
    backgroundColor: ColorConstants.BG_COLOR_DETAILS_BENEFITS,
  };
  /**
   * Measured from the edge of the page and not from its padding: on iOS, 50 is 10 below the
   * padding of 40.
   */
  balance: ViewStyle = { left: 130, top: isIos ? 50 : 25 };
}
