/*
 * Asks a question with the answers in a switch bar and shows a text field below when the chosen
 * answer calls for one. The chosen label is kept in this component's state, while the typed text
 * belongs to the owner and comes back through valueText. SwitchTypeHelper supplies the title, the
 * answers and the kind of the extra field; ProfileHelper turns that kind into the input's title,
 * type and name.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ProfileHelper, type SwitchTypes } from "platform-client";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { FormTextInput } from "./FormTextInput";
import { SwitchBar } from "./SwitchBar";
import { SwitchTypeHelper } from "./SwitchTypeHelper";

interface SwitchFieldProps {
  switchType: SwitchTypes;
  defaultValue?: string;
  handleOnChangeLabel?: (label: string) => void;
  /** Text of the field that an answer asks for, and that field's name. */
  handleChangeText?: (text: string, name: string) => void;
  /**
   * The input shows this value, not a copy kept here, so the owner must store what
   * handleChangeText reports and pass it back.
   */
  valueText?: string;
  isError?: boolean;
  /** Already translated. */
  errorText?: string;
}

interface SwitchFieldState {
  label: string;
  shouldShowMore: boolean;
}

/** A question with a few answers to press, one of which may ask for a text. */
export class SwitchField extends ContentView<
  SwitchFieldProps,
  SwitchFieldState,
  SwitchFieldViewModel,
  SwitchFieldStyle
> {
  constructor(props: SwitchFieldProps) {
    super(props);
    this.bind(new SwitchFieldViewModel(this), new SwitchFieldStyle(this));
  }

  render() {
    const { switchType } = this.props;
    return (
      <View style={this.style.column}>
        <TranslationView style={this.style.title}>{SwitchTypeHelper.getTitle(switchType)}</TranslationView>
        <SwitchBar
          allLabels={SwitchTypeHelper.getLabels(switchType)}
          selectedLabel={this.state.label}
          changeLabel={(label) => this.binding.handleChangeLabel(label)}
          styleText={this.style.answer}
        />
        {this.state.shouldShowMore && this.more()}
      </View>
    );
  }

  private more() {
    const { switchType, valueText = "", isError = false, errorText = "" } = this.props;
    // The state holds just whether there is a field, so its kind is worked out again from the
    // label. The check for no kind also narrows the type for the ProfileHelper calls below.
    const kind = SwitchTypeHelper.shouldShowMore(this.state.label, switchType);
    if (!kind) return null;
    return (
      <>
        <FormTextInput
          title={ProfileHelper.getTranslations(kind)}
          type={ProfileHelper.getType(kind)}
          value={valueText}
          isError={isError}
          errorText={errorText}
          onChangeText={(text) => this.binding.handleChangeText(text, ProfileHelper.getName(kind))}
        />
        <TranslationView style={this.style.description}>
          {SwitchTypeHelper.getDescription(switchType)}
        </TranslationView>
      </>
    );
  }
}

class SwitchFieldViewModel extends ContentViewModel<SwitchFieldProps, SwitchFieldState> {
  constructor(view: SwitchField) {
    super(view);
    // Read once, at construction: a defaultValue that changes later does not move the choice.
    const { defaultValue, switchType } = this.props();
    this.initialState({
      label: defaultValue || SwitchTypeHelper.getDefaultLabel(switchType),
      shouldShowMore: false,
    });
  }

  handleChangeLabel(label: string) {
    const { handleOnChangeLabel, switchType } = this.props();
    // The switch bar has already dropped a press on the current answer, so the owner hears of real
    // changes only.
    handleOnChangeLabel?.(label);
    // For the card question, yes gives a kind and so true; no gives undefined and so false. Hiding
    // the field sends no empty text to the owner, who still holds what was typed.
    this.setField({ label, shouldShowMore: !!SwitchTypeHelper.shouldShowMore(label, switchType) });
  }

  handleChangeText(text: string, name: string) {
    this.props().handleChangeText?.(text, name);
  }
}

class SwitchFieldStyle extends ContentViewStyle {
  column: ViewStyle = { gap: 7 };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 16,
  };
  answer: TextStyle = { fontSize: 16 };
  description: TextStyle = { fontFamily: FontConstants.FONT_REGULAR, fontSize: 12, fontStyle: "italic" };
}
