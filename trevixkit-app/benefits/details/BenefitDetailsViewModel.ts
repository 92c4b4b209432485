import type { Subscription } from "device/listeners";
import { type ContentView, ContentViewModel } from "framework";
import type { StyleMembers } from "../../Common/Contexts/StyleContext";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { followBalance } from "../coins/followBalance";
import { followLoyaltyConsent, hasLoyaltyConsent } from "../loyaltyConsent";
import { BenefitCodes } from "./BenefitCodes";
import type { BenefitCardProps } from "./BenefitDetailCardViewModel";
import { type Benefit, type Cards, cardsOf, hasCode, isLocked, placeById, TAB_OF } from "./cards";
import type { OpenedBenefitParameters } from "./OpenedBenefit";

export type DetailsProps = Pick<StyleMembers, "changeSafeAreaColor">;

export interface DetailsState {
  /** None when there is nothing to show: the benefits page then takes this one's place. */
  cards?: Cards;
  /** Place of the card that has come to rest in the centre. */
  centre: number;
  isLoyalty: boolean;
}

/** The page asks for the codes and keeps them: the carousel builds and drops its cards as it moves. */
export class BenefitDetailsViewModel extends ContentViewModel<DetailsProps, DetailsState> {
  private readonly codes = new BenefitCodes(() => this.isMounted && this.setField({}));
  private subscriptions: Subscription[] = [];

  constructor(view: ContentView<DetailsProps, DetailsState>) {
    super(view);
    const cards = this.cardsOf(this.parameters());
    this.initialState({ cards, centre: cards?.index ?? 0, isLoyalty: hasLoyaltyConsent() });
  }

  componentDidMount() {
    if (!this.state().cards) {
      const category = this.parameters<Partial<OpenedBenefitParameters>>()?.category;
      const page = category && TAB_OF[category];
      this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "benefits", false, { page });
      return;
    }
    this.props().changeSafeAreaColor("white");
    this.subscriptions = [
      followBalance(() => this.setField({})),
      { remove: followLoyaltyConsent((isLoyalty) => this.setField({ isLoyalty })) },
    ];
    this.askForCode();
  }

  componentDidUpdate() {
    this.askForCode();
  }

  componentWillUnmount() {
    for (const subscription of this.subscriptions) subscription.remove();
  }

  isDisplayableItem({ display, isCompleted }: Benefit) {
    return (display === true || display === undefined) && isCompleted !== true;
  }

  activateItem = (centre: number) => {
    if (this.isMounted) this.setField({ centre });
  };

  cardProps({ category }: Cards, object: Benefit): BenefitCardProps {
    return { object, category, isLoyalty: this.state().isLoyalty, code: this.codes.get(category, object.id) };
  }

  protected cardsOf(parameters?: Partial<OpenedBenefitParameters>) {
    return cardsOf(parameters, this.isDisplayableItem, placeById);
  }

  /** Only for the card in the centre, and only if it would show its code. */
  private askForCode() {
    const { cards, centre, isLoyalty } = this.state();
    const benefit = cards?.data[centre];
    if (!cards || !benefit || !isLoyalty || !hasCode(cards.category) || isLocked(benefit)) return;
    this.codes.ask(cards.category, benefit.id);
  }
}
