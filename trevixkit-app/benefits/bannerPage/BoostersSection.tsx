/*
 * Flattens boosters and badges into one list of rows for TileList to draw. The boosters pass
 * through cardRows, which wires the section's press and height callbacks into their cards, while a
 * badge is wrapped in a plain row of its own.
 */
import { type Booster, CategoryTypes, type SavingCard } from "platform-client";
import { plainRow, type SectionProps, TileList, titleRow } from "../sections/TileList";
import { BadgeItem } from "./BadgeItem";
import { cardRows } from "./cardRows";

interface BoostersProps extends SectionProps {
  boosters: Booster[];
  badges: SavingCard[];
}

/** The ways to earn more: boosters, then badges. */
export function BoostersSection({ boosters, badges, ...section }: BoostersProps) {
  // A title is added only when its group has entries, so no heading stands over nothing.
  const rows = [
    ...(boosters.length ? titleRow("benefits.section.boosters.title") : []),
    ...cardRows(CategoryTypes.BOOSTERS, boosters, section, ({ image }) => ({
      image,
      reducePaddingVertical: true,
    })),
    ...(badges.length ? titleRow("benefits.section.badge.title") : []),
    ...badges.flatMap((badge) => plainRow(`badge ${badge.id}`, <BadgeItem badge={badge} />)),
  ];
  return <TileList rows={rows} isEmpty={!boosters.length} />;
}
