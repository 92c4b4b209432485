import { PlaceholderView } from "../PlaceholderView";

export class PopupGDPROldUsersView extends PlaceholderView {
  title = "PopupGDPROldUsersView";
}
