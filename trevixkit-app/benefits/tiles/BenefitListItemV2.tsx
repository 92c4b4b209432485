import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitListItemV2 extends PlaceholderView {
  title = "BenefitListItemV2";
}
