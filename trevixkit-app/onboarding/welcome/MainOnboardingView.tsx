import { PlaceholderView } from "../../Common/PlaceholderView";

export class MainOnboardingView extends PlaceholderView {
  title = "MainOnboardingView";
}
