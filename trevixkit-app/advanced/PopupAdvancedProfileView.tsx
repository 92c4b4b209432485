import { PlaceholderView } from "../Common/PlaceholderView";

export class PopupAdvancedProfileView extends PlaceholderView {
  title = "PopupAdvancedProfileView";
}
