import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitsView extends PlaceholderView {
  title = "BenefitsView";
}
