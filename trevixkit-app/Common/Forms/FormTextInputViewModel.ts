import { ContentViewModel } from "framework";
import { createRef } from "react";
import { Animated, type TextInput } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { afterPress } from "./afterPress";
import type { FormTextInput, FormTextInputProps, FormTextInputState } from "./FormTextInput";
import type { FormTextInputStyle } from "./FormTextInputStyle";

export class FormTextInputViewModel extends ContentViewModel<
  FormTextInputProps,
  FormTextInputState,
  FormTextInputStyle
> {
  readonly box = createRef<TextInput>();
  /** Named before the field is left: in a browser its file must have run to hear the press that leaves it. */
  private readonly afterPress = afterPress;

  constructor(view: FormTextInput) {
    super(view);
    this.initialState({ input: "", disable: false, showPassword: false, title: new Animated.Value(0) });
  }

  componentDidMount() {
    if (this.props().value) this.animatedTitle(1);
  }

  componentDidUpdate(previous: FormTextInputProps) {
    const { isFocused, value } = this.props();
    if (isFocused && !previous.isFocused) this.focusInput();
    // The owner may fill the field later: the title must not stand on the text.
    if (value && !previous.value && !this.state().disable) this.animatedTitle(1);
  }

  focusInput() {
    this.box.current?.focus();
  }

  onFocus() {
    this.props().onPress?.();
    this.animatedTitle(1);
  }

  onChangeText(text: string) {
    this.props().onChangeText(text);
    this.setField({ input: text });
  }

  /** Editing ends here on every platform; a browser tells nothing else. */
  onBlur() {
    this.afterPress(() => this.isMounted && this.props().onEndEditing?.());
    if (!this.props().value && !this.state().input) this.animatedTitle(0);
  }

  showPassword() {
    this.setField({ showPassword: !this.state().showPassword });
  }

  getAutocapitalize() {
    const { type } = this.props();
    if (type === "text") return "words";
    return type === "code" ? "characters" : "none";
  }

  animatedTitle(toValue: 0 | 1) {
    Animated.spring(this.state().title, { toValue, useNativeDriver: onNativeDriver }).start();
    this.setField({ disable: toValue === 1 });
  }
}
