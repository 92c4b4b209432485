import { PlaceholderView } from "../Common/PlaceholderView";

export class LoginViewV2 extends PlaceholderView {
  title = "LoginViewV2";
}
