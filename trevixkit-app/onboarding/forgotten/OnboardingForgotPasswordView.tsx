import { PlaceholderView } from "../../Common/PlaceholderView";

export class OnboardingForgotPasswordView extends PlaceholderView {
  title = "OnboardingForgotPasswordView";
}
