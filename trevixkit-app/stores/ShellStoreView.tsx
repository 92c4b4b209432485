import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellStoreView extends PlaceholderView {
  title = "ShellStoreView";
}
