import { View } from "react-native";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { TransferCardsPage } from "./TransferCardsPage";

/** The card is scanned. */
export class TransferCardsV2View extends TransferCardsPage {
  protected content() {
    const { binding, style } = this;
    return (
      <>
        {this.title()}
        {this.picture()}
        <View style={style.footer}>
          {this.confirmButton(() => binding.showScanCard())}
          <GenericButtonView
            title={binding.getSkipButtonTranslation()}
            rounded={RoundedConstants.ROUNDED_INPUT}
            reverse
            style={style.outlined}
            onPress={() => binding.handleNext(false)}
          />
        </View>
      </>
    );
  }
}
