import { PlaceholderView } from "../Common/PlaceholderView";

export class LoginView extends PlaceholderView {
  title = "LoginView";
}
