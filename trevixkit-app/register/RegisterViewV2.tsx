import { PlaceholderView } from "../Common/PlaceholderView";

export class RegisterViewV2 extends PlaceholderView {
  title = "RegisterViewV2";
}
