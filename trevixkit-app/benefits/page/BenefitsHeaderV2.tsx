import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitsHeaderV2 extends PlaceholderView {
  title = "BenefitsHeaderV2";
}
