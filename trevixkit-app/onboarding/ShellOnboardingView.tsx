import { PlaceholderView } from "../Common/PlaceholderView";

export class ShellOnboardingView extends PlaceholderView {
  title = "ShellOnboardingView";
}
