import { PlaceholderView } from "../../Common/PlaceholderView";

export class TransferCardsV2View extends PlaceholderView {
  title = "TransferCardsV2View";
}
