import { PlaceholderView } from "../Common/PlaceholderView";

export class PopupAdvancedProfileFinishedView extends PlaceholderView {
  title = "PopupAdvancedProfileFinishedView";
}
