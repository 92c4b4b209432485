/*
 * Shows the benefits as a carousel that opens at the index held in `cards`. The carousel works
 * with places, which are turned into benefits here before `card` draws them.
 */
import { ResponsiveHelper } from "platform-client";
import type { ReactElement } from "react";
import { CardCarousel } from "../../Common/Widgets/CardCarousel";
import type { Benefit, Cards } from "./cards";

interface BenefitCarouselProps {
  cards: Cards;
  onRest: (place: number) => void;
  card: (benefit: Benefit) => ReactElement;
}

export const BenefitCarousel = ({ cards, onRest, card }: BenefitCarouselProps) => (
  <CardCarousel
    count={cards.data.length}
    firstPlace={cards.index}
    width={ResponsiveHelper.getWidth(85)}
    onRest={onRest}
    card={(place) => card(cards.data[place])}
  />
);
