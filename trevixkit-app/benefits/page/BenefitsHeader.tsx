import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitsHeader extends PlaceholderView {
  title = "BenefitsHeader";
}
