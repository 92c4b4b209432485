import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellAdvancedProfileView extends PlaceholderView {
  title = "ShellAdvancedProfileView";
}
