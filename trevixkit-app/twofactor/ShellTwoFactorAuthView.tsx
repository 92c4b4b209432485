import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellTwoFactorAuthView extends PlaceholderView {
  title = "ShellTwoFactorAuthView";
}
