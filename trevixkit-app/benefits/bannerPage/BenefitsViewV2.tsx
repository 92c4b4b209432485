import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitsViewV2 extends PlaceholderView {
  title = "BenefitsViewV2";
}
