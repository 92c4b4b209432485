// Before a sign-in the page is the one of the settings.
export { ForgotPasswordView as OnboardingForgotPasswordView } from "../../settings/forgotPassword/ForgotPasswordView";
