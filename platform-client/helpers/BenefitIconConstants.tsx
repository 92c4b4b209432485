/*
 * Builds the icon elements once, when the module loads, and offers them by name. Two sets of
 * properties, a dark thick one and a grey thin one, make the selected and the unselected look of
 * the same drawings.
 */
import Banknote from "lucide-react-native/icons/banknote";
import CreditCard from "lucide-react-native/icons/credit-card";
import Gift from "lucide-react-native/icons/gift";
import Sparkles from "lucide-react-native/icons/sparkles";
import TicketPercent from "lucide-react-native/icons/ticket-percent";
import { withDefaults } from "../withDefaults";

const selected = { size: "100%", color: "#333333", strokeWidth: 2 };
/**
 * CategoryTypeHelper adds the suffix _NOT_SELECTED to an icon's name, so an icon it uses needs a
 * key in both forms.
 */
const notSelected = { size: "100%", color: "#8C8C8C", strokeWidth: 1.5 };

/**
 * Boosters, rewards and news share this element: another drawing here changes all three.
 */
const benefit = <Gift {...selected} />;
const benefitNotSelected = <Gift {...notSelected} />;
const card = <CreditCard {...selected} />;

/** Pictures of the benefits and of the means of payment. Each fills its box. */
export const BenefitIconConstants = withDefaults({
  COUPON: <TicketPercent {...selected} />,
  COUPON_NOT_SELECTED: <TicketPercent {...notSelected} />,
  BOOSTER: benefit,
  BOOSTER_NOT_SELECTED: benefitNotSelected,
  REWARD: benefit,
  REWARD_NOT_SELECTED: benefitNotSelected,
  NEWS: benefit,
  NEWS_NOT_SELECTED: benefitNotSelected,
  ENHANCEMENT: <Sparkles {...selected} />,
  ENHANCEMENT_NOT_SELECTED: <Sparkles {...notSelected} />,
  PM_GIROPAY: card,
  PM_CARD: card,
  PM_CASH: <Banknote {...selected} />,
});
