import { PlaceholderView } from "../PlaceholderView";

export class PopupGDPROptinChangedView extends PlaceholderView {
  title = "PopupGDPROptinChangedView";
}
