/*
 * Passes what is typed to the owner and to the field's own state, and decides when the field loses
 * the focus. It does so when the keyboard hides or a search ends, and in both cases only if there
 * are no results.
 */
import { ContentViewModel } from "framework";
import { createRef } from "react";
import { Keyboard, Platform, type TextInput } from "react-native";
import type { StoreSearchProps, StoreSearchState, StoreSearchView } from "./StoreSearchView";

export class StoreSearchViewModel extends ContentViewModel<StoreSearchProps, StoreSearchState> {
  readonly field = createRef<TextInput>();
  /**
   * Held so that the listener can be removed with the view.
   */
  private keyboard?: { remove(): void };

  constructor(view: StoreSearchView) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    // Android does not send the earlier event, so there the field waits until the keyboard is
    // gone.
    const hides = Platform.OS === "ios" ? "keyboardWillHide" : "keyboardDidHide";
    this.keyboard = Keyboard.addListener(hides, () => this.leaveIdleField());
  }

  /** Only when a search has ended: a position or a list that arrives must not take the keyboard away. */
  componentDidUpdate({ filteredStores }: StoreSearchProps) {
    if (filteredStores) this.leaveIdleField();
  }

  componentWillUnmount() {
    this.keyboard?.remove();
  }

  /**
   * An undefined text ends the search for the owner and empties the field in one step.
   */
  onChangeText = (text?: string) => {
    this.props().onChangeText(text);
    this.setField({ text });
  };

  onPressIcon = () => {
    if (this.state().text) this.onChangeText(undefined);
    else this.field.current?.focus();
  };

  private leaveIdleField() {
    if (!this.props().filteredStores) this.field.current?.blur();
  }
}
