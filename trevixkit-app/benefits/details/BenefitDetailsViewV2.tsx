import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitDetailsViewV2 extends PlaceholderView {
  title = "BenefitDetailsViewV2";
}
