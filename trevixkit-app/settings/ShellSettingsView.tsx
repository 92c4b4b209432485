import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellSettingsView extends PlaceholderView {
  title = "ShellSettingsView";
}
