/*
 * Draws the consent page: a select-all box, one row for each consent and a button to go on. The
 * view model reads the list from the consent manager at every render and works out from it whether
 * all are ticked and whether the button is blocked. Presses travel the other way, through the
 * callbacks in the props, so a changed consent shows only once the owner has this view drawn
 * again.
 */
import { ContentView } from "framework";
import type { Optin } from "platform-client";
import { View } from "react-native";
import { CheckBoxListView, TranslationView } from "velmora-ui";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { ColorConstants } from "../Registries/ColorConstants";
import { GdprOptinsViewModel } from "./GdprOptinsViewModel";
import { GdprOptinsViewStyle } from "./GdprOptinsViewStyle";
import { InputErrorLine } from "./InputErrorLine";
import { SelectAllCheck } from "./SelectAllCheck";

export interface GdprOptinsProps {
  /**
   * Gets the state that the press asks for, not the one the consent has now.
   */
  onPressCheck: (optin: Optin, isChecked: boolean) => void;
  /**
   * True while at least one consent is unticked, otherwise false, which is also what an empty list
   * gives.
   */
  onPressCheckAll: (isChecked: boolean) => void;
  /** By the place of the consent in the list. */
  shouldShowErrorCheck: (boolean | undefined)[];
  /** A link in the text of a consent was pressed. */
  clickOnText: (link: number, optin: Optin) => void;
  /**
   * Out of reach while a mandatory consent is unticked, since the button is then disabled; a
   * missing optional one does not hold it back.
   */
  onValidate: () => void;
  /** Already translated. */
  buttonTitle: string;
  /**
   * Goes to the button alone; the check boxes take no notice of it.
   */
  isLoading?: boolean;
}

/**
 * The consents that a new member is asked for. The page changes none itself: the owner does, and draws it
 * again.
 */
export class GdprOptinsView extends ContentView<
  GdprOptinsProps,
  object,
  GdprOptinsViewModel,
  GdprOptinsViewStyle
> {
  constructor(props: GdprOptinsProps) {
    super(props);
    this.bind(new GdprOptinsViewModel(this), new GdprOptinsViewStyle(this));
  }

  render() {
    const { buttonTitle, isLoading, onValidate } = this.props;
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <TranslationView style={style.title}>gdpr.title</TranslationView>
        <View style={style.consents}>
          <View style={style.selectAll}>
            <SelectAllCheck
              isChecked={binding.areAllChecked()}
              handlePress={() => binding.handleSelectAllPressed()}
            />
          </View>
          <View style={style.box}>{binding.getOptins().map((optin, index) => this.row(optin, index))}</View>
        </View>
        <View style={style.footer}>
          <GenericButtonView
            rounded
            title={buttonTitle}
            isLoading={isLoading}
            isDisabled={binding.handleDisable()}
            onPress={onValidate}
          />
        </View>
      </View>
    );
  }

  /**
   * Each row is a check box list of a single entry, so its ids are `[0]` when ticked and `[]` when
   * not, and the length of the ids gives the new state. The error mark is found by `index`: the
   * owner must keep its marks in the order of the manager's list, and a place without a mark shows
   * no error.
   */
  private row(optin: Optin, index: number) {
    const { onPressCheck, shouldShowErrorCheck } = this.props;
    return (
      <View key={optin.id} style={this.style.row}>
        <CheckBoxListView
          data={[this.binding.getJSXOptin(optin)]}
          checkedIds={optin.isChecked ? [0] : []}
          color={ColorConstants.CHECKBOX_COLOR}
          OnClickedValue={(ids) => onPressCheck(optin, ids.length > 0)}
        />
        {shouldShowErrorCheck[index] && (
          <InputErrorLine isError errorText={this.binding.translate("gdpr.mandatory")} />
        )}
      </View>
    );
  }
}
