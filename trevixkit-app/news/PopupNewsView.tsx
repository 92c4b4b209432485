import { PlaceholderView } from "../Common/PlaceholderView";

export class PopupNewsView extends PlaceholderView {
  title = "PopupNewsView";
}
