import { PlaceholderView } from "../../Common/PlaceholderView";

export class CoinsViewV2 extends PlaceholderView {
  title = "CoinsViewV2";
}
