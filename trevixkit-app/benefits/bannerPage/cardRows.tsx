import type { CategoryTypes, Reward } from "platform-client";
import { isShown } from "../lists";
import { type SectionProps, tileRows } from "../sections/TileList";
import { BenefitListItemV2 } from "../tiles/BenefitListItemV2";
import type { BenefitListItemProps } from "../tiles/tile";

/** The sections of this page show cards, whichever tiles the host has chosen. `own` is what differs between them. */
export const cardRows = (
  category: CategoryTypes,
  list: Reward[],
  { onPressItem, notifyHeight, heightDesc }: SectionProps,
  own: (item: Reward) => BenefitListItemProps,
) =>
  tileRows("cards", list, 2, (item, place) => (
    <BenefitListItemV2
      categoryItem={category}
      title={item.title}
      description={item.description}
      coins={item.points}
      isUnlock={item.isUnlocked}
      display={isShown(item)}
      delay={100 * place}
      usingPaddingLeft={false}
      notifyHeight={notifyHeight}
      heightDesc={heightDesc}
      onPressItem={() => onPressItem(category, item)}
      {...own(item)}
    />
  ));
