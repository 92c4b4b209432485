import { PlaceholderView } from "../../Common/PlaceholderView";

export class OnboardingCarouselViewV2 extends PlaceholderView {
  title = "OnboardingCarouselViewV2";
}
