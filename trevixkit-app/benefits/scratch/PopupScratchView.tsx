import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupScratchView extends PlaceholderView {
  title = "PopupScratchView";
}
