import { PlaceholderView } from "../../Common/PlaceholderView";

export class TransferCardsView extends PlaceholderView {
  title = "TransferCardsView";
}
