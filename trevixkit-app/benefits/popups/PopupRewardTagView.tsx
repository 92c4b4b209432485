import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupRewardTagView extends PlaceholderView {
  title = "PopupRewardTagView";
}
