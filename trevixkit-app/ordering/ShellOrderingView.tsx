import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellOrderingView extends PlaceholderView {
  title = "ShellOrderingView";
}
