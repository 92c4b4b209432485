/*
 * Supplies the title, rows and button from which the consent popups are put together. What is
 * drawn comes from the optins in the state; ticks, links and the confirmation go to the view
 * model, which changes the records and has the view drawn again. This class has no render or bind
 * of its own: a subclass provides them and picks the pieces.
 */
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { SelectAllCheck } from "../Forms/SelectAllCheck";
import { POPUP_TITLE, type PopupMembers } from "../Popups/PopupContext";
import { RoundedConstants } from "../Registries/RoundedConstants";
import type { ConsentPopupStyle } from "./ConsentPopupStyle";
import type { ConsentPopupState, ConsentPopupViewModel } from "./ConsentPopupViewModel";
import { OptinRow } from "./OptinRow";

/** The pieces of the popups that ask for consents. All texts are keys. */
export class ConsentPopup<Props extends PopupMembers = PopupMembers> extends ContentView<
  Props,
  ConsentPopupState,
  ConsentPopupViewModel<Props>,
  ConsentPopupStyle
> {
  /** A list that cannot be confirmed without its mandatory rows. */
  protected list(texts: Record<"title" | "description" | "confirm", string>, hasSelectAll: boolean) {
    // The button stays disabled until isMandatoryChecked accepts the current ticks, while each
    // mandatory row still open shows its own error.
    const { binding, style } = this;
    return (
      <ScrollView contentContainerStyle={style.body}>
        {this.title(texts.title)}
        <TranslationView style={style.description}>{texts.description}</TranslationView>
        {hasSelectAll && (
          <SelectAllCheck
            isChecked={binding.areAllChecked()}
            handlePress={() => binding.handleSelectAllPressed()}
          />
        )}
        {this.rows(true)}
        {this.button(texts.confirm, !binding.isMandatoryChecked(this.state.optins))}
      </ScrollView>
    );
  }

  protected title(key: string, isCentred = false) {
    return (
      <View id={POPUP_TITLE} role="heading">
        <TranslationView style={[this.style.title, isCentred && this.style.centred]}>{key}</TranslationView>
      </View>
    );
  }

  /**
   * Without tellsMandatory the rows show no error, even when a mandatory one is unticked.
   */
  protected rows(tellsMandatory: boolean) {
    const { binding } = this;
    return this.state.optins.map((optin) => (
      <OptinRow
        key={optin.id}
        isChecked={optin.isChecked}
        error={tellsMandatory ? binding.errorOf(optin) : undefined}
        onChange={(isChecked) => binding.handlePressCheck(optin, isChecked)}
      >
        {binding.getJSXOptin(optin)}
      </OptinRow>
    ));
  }

  /**
   * The title is translated here, unlike the texts given to TranslationView as keys. The button
   * does not look at the ticks itself: a caller that leaves out isDisabled lets the member confirm
   * with rows unticked.
   */
  protected button(key: string, isDisabled = false) {
    return (
      <GenericButtonView
        title={this.binding.translate(key)}
        rounded={RoundedConstants.ROUNDED_INPUT}
        isLoading={this.state.isLoading}
        isDisabled={isDisabled}
        onPress={() => this.binding.handleConfirm()}
        style={this.style.button}
      />
    );
  }
}
