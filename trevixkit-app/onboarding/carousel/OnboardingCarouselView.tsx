import { PlaceholderView } from "../../Common/PlaceholderView";

export class OnboardingCarouselView extends PlaceholderView {
  title = "OnboardingCarouselView";
}
