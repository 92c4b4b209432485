import { PlaceholderView } from "../../Common/PlaceholderView";

export class CoinsView extends PlaceholderView {
  title = "CoinsView";
}
