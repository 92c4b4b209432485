import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitListItemV3 extends PlaceholderView {
  title = "BenefitListItemV3";
}
