import { SwitchTypes } from "platform-client";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { FormTextInput } from "../../Common/Forms/FormTextInput";
import { SwitchBar } from "../../Common/Forms/SwitchBar";
import { SwitchTypeHelper } from "../../Common/Forms/SwitchTypeHelper";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { TransferCardsPage } from "./TransferCardsPage";

/** The card's code is typed. */
export class TransferCardsView extends TransferCardsPage {
  protected content() {
    const { binding, style } = this;
    const { label, code, shouldShowInput } = this.state;
    return (
      <>
        {this.picture()}
        {this.title()}
        <TranslationView style={style.description}>transfercards.description</TranslationView>
        <View style={style.choice}>
          <SwitchBar
            allLabels={SwitchTypeHelper.getLabels(SwitchTypes.CODE)}
            selectedLabel={label}
            changeLabel={(chosen) => binding.handleChangeLabel(chosen)}
          />
        </View>
        {shouldShowInput && (
          <>
            <FormTextInput
              type="code"
              title="transfercards.textinput.title"
              value={code}
              rounded={RoundedConstants.ROUNDED_INPUT}
              onChangeText={(text) => binding.handleChangeCode(text)}
            />
            <TranslationView style={style.note}>transfercards.textinput.description</TranslationView>
          </>
        )}
        <View style={style.footer}>{this.confirmButton(() => binding.handleNext(true))}</View>
      </>
    );
  }
}
