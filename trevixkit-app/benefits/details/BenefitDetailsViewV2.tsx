/*
 * Shows the cards of one category under a header with the balance, and can exchange the whole list
 * while it is open. A card reports a new list through notifyParent, updateData turns it into
 * cards, and the new state renders the carousel again. Asking for codes, following the balance and
 * following the consent are inherited from the base view model. The subclass differs in which
 * benefits count as shown and how the opening card is found.
 */
import { ContentView } from "framework";
import { GuestHelper } from "platform-client";
import { View, type ViewStyle } from "react-native";
import { withStyleContext } from "../../Common/Contexts/StyleContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { isShown } from "../lists";
import { BenefitCarousel } from "./BenefitCarousel";
import { BenefitDetailCardV2 } from "./BenefitDetailCardV2";
import { BenefitDetailsViewModel, type DetailsProps, type DetailsState } from "./BenefitDetailsViewModel";
import { cardsOf, placeOfRecord } from "./cards";
import type { OpenedBenefitParameters } from "./OpenedBenefit";

class BenefitDetailsV2 extends ContentView<
  DetailsProps,
  DetailsState,
  BenefitDetailsViewModelV2,
  BenefitDetailsV2Style
> {
  constructor(props: DetailsProps) {
    super(props);
    this.bind(new BenefitDetailsViewModelV2(this), new BenefitDetailsV2Style(this));
  }

  render() {
    const { binding, style } = this;
    const { cards, isLoyalty } = this.state;
    if (!cards) return null;
    // In that version the balance goes without the background and padding of the wrapper. The
    // style is then false, which React Native ignores.
    const hasOwnPill = SettingConstants.BENEFITS_VERSION === TrevixKitVersionType.VERSION_ONE;
    const balance = !GuestHelper.getGuest() && (
      <View style={!hasOwnPill && style.balance}>{VersionHelper.getCoinsInHeaderDetailsView(isLoyalty)}</View>
    );
    return (
      <View style={[style.page, style.ground]}>
        <PageHeaderView translation={`generic.my.${cards.category}`} rightItem={balance} />
        <BenefitCarousel
          // A won coupon turns the vouchers into the coupons.
          key={cards.category}
          cards={cards}
          onRest={binding.activateItem}
          card={(benefit) => (
            <BenefitDetailCardV2
              {...binding.cardProps(cards, benefit)}
              cards={cards.data}
              notifyParent={binding.updateData}
            />
          )}
        />
      </View>
    );
  }
}

/** The cards under a header with the balance. Here vouchers can be played. */
export const BenefitDetailsViewV2 = withStyleContext(BenefitDetailsV2);

class BenefitDetailsViewModelV2 extends BenefitDetailsViewModel {
  /**
   * An arrow function, because it is passed to the cards as a bare callback and still needs its
   * own "this". Cards and centre are set together: an old centre in a new list could point to
   * another coupon, whose code would then be asked for and the coupon activated. If the new list
   * has nothing to show, the old cards stay, but the popup closes all the same.
   */
  updateData = (opened: OpenedBenefitParameters) => {
    const cards = this.cardsOf(opened);
    if (cards) this.setField({ cards, centre: cards.index });
    this.closePopUp();
  };

  /**
   * Must stay a method. The base constructor already calls it, at a time when fields of this
   * class, such as updateData, do not exist yet.
   */
  protected cardsOf(parameters?: Partial<OpenedBenefitParameters>) {
    return cardsOf(parameters, isShown, placeOfRecord);
  }
}

class BenefitDetailsV2Style extends FlexPageStyle {
  ground: ViewStyle = { backgroundColor: ColorConstants.BG_COLOR_DETAILS_BENEFITS };
  /** The number is as dark as the kit's header. */
  balance: ViewStyle = {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 25,
    backgroundColor: ColorConstants.BG_COINS_INDICATOR,
  };
}
