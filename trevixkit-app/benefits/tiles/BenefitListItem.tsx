import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitListItem extends PlaceholderView {
  title = "BenefitListItem";
}
