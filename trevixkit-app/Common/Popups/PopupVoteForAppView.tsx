/*
 * Only the title is set here; the placeholder view does the rest.
 */
import { PlaceholderView } from "../PlaceholderView";

export class PopupVoteForAppView extends PlaceholderView {
  title = "PopupVoteForAppView";
}
