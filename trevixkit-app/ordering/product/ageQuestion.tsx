import { Dimensions } from "react-native";
import { MessagePopup } from "../../Common/Popups/MessagePopup";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";

/** What its texts and three buttons need, also on a small phone. */
const LEAST_HEIGHT = 295;

/** The popup before alcohol is ordered, so many percent of the window high. A "no" only closes it. */
export const ageQuestion = (percent: number, onAccepted: () => void) => (
  <PopupGenericView height={Math.max(percent, (100 * LEAST_HEIGHT) / Dimensions.get("window").height)}>
    <MessagePopup
      title="popup.alcohol.eighteen.title"
      description="popup.alcohol.eighteen.description"
      buttonText="popup.alcohol.eighteen.ok"
      secondTitle="popup.alcohol.eighteen.nok"
      onClick={onAccepted}
    />
  </PopupGenericView>
);
