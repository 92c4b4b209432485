import { PlaceholderView } from "../../Common/PlaceholderView";

export class HistoryView extends PlaceholderView {
  title = "HistoryView";
}
