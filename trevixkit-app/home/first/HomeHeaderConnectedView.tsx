import { PlaceholderView } from "../../Common/PlaceholderView";

export class HomeHeaderConnectedView extends PlaceholderView {
  title = "HomeHeaderConnectedView";
}
