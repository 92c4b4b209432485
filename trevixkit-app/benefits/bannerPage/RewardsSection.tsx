/*
 * Puts the rewards into TileList as cards, under a title and a description. The cards come from
 * cardRows, which spreads the props returned here last, so they win over the shared ones.
 */
import { CategoryTypes, type Reward } from "platform-client";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { plainRow, type SectionProps, TileList, titleRow } from "../sections/TileList";
import { cardRows } from "./cardRows";

interface RewardsProps extends SectionProps {
  data: Reward[];
  isLoyalty: boolean;
}

export function RewardsSection({ data, isLoyalty, ...section }: RewardsProps) {
  const small = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_REGULAR, fontSize: 12 };
  const rows = [
    ...titleRow("benefits.section.rewards.title"),
    ...plainRow(
      "description",
      <TranslationView style={small}>benefits.section.rewards.description</TranslationView>,
    ),
    ...cardRows(CategoryTypes.REWARDS, data, section, ({ thumbnail }) => ({
      image: thumbnail,
      disable: !isLoyalty,
    })),
  ];
  // The title and description rows are there even without rewards, so emptiness has to be judged
  // by the data, not by the rows.
  return <TileList rows={rows} isEmpty={!data.length} />;
}
