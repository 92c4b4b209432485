/*
 * Lets a member type a receipt code and send it, either in dash-separated groups or in one plain
 * field, as USE_TREVIXNUMBER_4X4 decides. Each keystroke goes to ManualEntryViewModel with the
 * place of its field, and comes back through the state as the field's value. The same state moves
 * the focus, marks a malformed code, makes room for the keyboard and keeps the button busy during
 * the request.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { Fragment } from "react";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { FormTextInput } from "../../Common/Forms/FormTextInput";
import { InputErrorLine } from "../../Common/Forms/InputErrorLine";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { ManualEntryViewModel } from "./ManualEntryViewModel";
import { ManualEntryViewStyle } from "./ManualEntryViewStyle";

/**
 * Written by ManualEntryViewModel alone; the view only reads it and reports what is typed or
 * pressed.
 */
export interface ManualEntryState {
  /** What stands in each field; a single field is the first. */
  ticketnumber: string[];
  /**
   * Set when a submitted code has the wrong form, and cleared by the next submit that passes the
   * check. Typing does not clear it, so the mark stays while the member corrects the code.
   */
  shouldShowError: boolean;
  /** Height added below the page while the keyboard covers its foot. */
  paddingBottom: number;
  /** The field whose turn it is. After the last one it is none. */
  indexToFocus: number;
  /**
   * On from the moment a well-formed code is sent until its success or failure is handled.
   */
  isLoading: boolean;
}

/** Where members type the code of a till receipt, for the points of that purchase. */
export class ManualEntryView extends ContentView<
  object,
  ManualEntryState,
  ManualEntryViewModel,
  ManualEntryViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ManualEntryViewModel(this), new ManualEntryViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Merged after `style.lower` in the array below, so the padding follows the keyboard while the
    // rest of that style stays fixed. The taller content gives the scroll view room to bring the
    // buttons above the keyboard.
    const { paddingBottom, isLoading } = this.state;
    return (
      <KeyboardScrollView>
        <View style={style.upper}>{ImageHelper.switchImage(ImageConstants.TICKET_IMAGE, "contain")}</View>
        <View style={[style.lower, { paddingBottom }]}>
          <View style={style.form}>
            <TranslationView style={style.title}>manually.title</TranslationView>
            {SettingConstants.USE_TREVIXNUMBER_4X4 ? this.groups() : this.field()}
            <TranslationView style={style.description}>manually.description</TranslationView>
          </View>
          <View style={style.buttons}>
            <GenericButtonView
              title={binding.translate("manually.button")}
              rounded={RoundedConstants.ROUNDED_INPUT}
              isLoading={isLoading}
              onPress={() => binding.handleClick()}
            />
            <CloseButtonView heigth={48} width={48} onPress={() => binding.navigateToPrevious()} />
          </View>
        </View>
      </KeyboardScrollView>
    );
  }

  /**
   * One input for each entry of `ticketnumber`, with a dash before all but the first: four entries
   * give three dashes. Typing "AB12" into the first group makes `indexToFocus` 1, so the second
   * takes the focus. A full fourth group makes it 4, which matches no input. An error colours all
   * groups but writes its text once below them, as the check covers the whole code and cannot tell
   * which group is wrong.
   */
  private groups() {
    const { binding, style } = this;
    const { ticketnumber, indexToFocus, shouldShowError } = this.state;
    return (
      <View>
        <View style={style.groups}>
          {ticketnumber.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a field is its place
            <Fragment key={index}>
              {index > 0 && <Text style={style.dash}>-</Text>}
              <FormTextInput
                type="code"
                aria-label={`${binding.translate("manually.textinput.title")} ${index + 1}`}
                value={text}
                maxLength={4}
                isFocused={indexToFocus === index}
                onChangeText={(typed) => binding.handleOnChangeText(typed, index)}
                style={style.group}
                inputStyle={[style.groupText, shouldShowError && style.wrong]}
              />
            </Fragment>
          ))}
        </View>
        {shouldShowError && <InputErrorLine isError errorText={binding.errorText()} />}
      </View>
    );
  }

  /**
   * Uses the first entry and leaves the others empty. There is no length limit and no focus
   * handling here, because both belong to groups of four. The error text is passed all the time,
   * and `isError` tells the input whether it applies.
   */
  private field() {
    const { binding } = this;
    const { ticketnumber, shouldShowError } = this.state;
    return (
      <FormTextInput
        type="code"
        title="manually.textinput.title"
        value={ticketnumber[0]}
        rounded={RoundedConstants.ROUNDED_INPUT}
        isError={shouldShowError}
        errorText={binding.errorText()}
        onChangeText={(typed) => binding.handleOnChangeText(typed, 0)}
      />
    );
  }
}
