import { ResponsiveHelper } from "platform-client";
import type { ReactElement } from "react";
import { View } from "react-native";
import { CardCarousel } from "../../Common/Widgets/CardCarousel";
import type { Benefit, Cards } from "./cards";

interface BenefitCarouselProps {
  cards: Cards;
  centre: number;
  onRest: (place: number) => void;
  card: (benefit: Benefit) => ReactElement;
}

/** The Tab key stays on the card in the centre. */
export const BenefitCarousel = ({ cards, centre, onRest, card }: BenefitCarouselProps) => (
  <CardCarousel
    count={cards.data.length}
    firstPlace={cards.index}
    width={ResponsiveHelper.getWidth(85)}
    onRest={onRest}
    card={(place) => (
      <View style={{ flex: 1 }} {...(place !== centre && { inert: true })}>
        {card(cards.data[place])}
      </View>
    )}
  />
);
