import { PlaceholderView } from "../Common/PlaceholderView";

export class RegisterView extends PlaceholderView {
  title = "RegisterView";
}
