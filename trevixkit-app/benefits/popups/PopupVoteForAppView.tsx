import { PlaceholderView } from "../../Common/PlaceholderView";

export class PopupVoteForAppView extends PlaceholderView {
  title = "PopupVoteForAppView";
}
