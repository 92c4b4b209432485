import { PlaceholderView } from "../../Common/PlaceholderView";

export class BenefitDetailsView extends PlaceholderView {
  title = "BenefitDetailsView";
}
