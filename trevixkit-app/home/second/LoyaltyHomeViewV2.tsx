import { PlaceholderView } from "../../Common/PlaceholderView";

export class LoyaltyHomeViewV2 extends PlaceholderView {
  title = "LoyaltyHomeViewV2";
}
