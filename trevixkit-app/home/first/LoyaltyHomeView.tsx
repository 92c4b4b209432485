import { PlaceholderView } from "../../Common/PlaceholderView";

export class LoyaltyHomeView extends PlaceholderView {
  title = "LoyaltyHomeView";
}
