import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellReorderView extends PlaceholderView {
  title = "ShellReorderView";
}
