/*
 * Draws a text field whose title is hidden while the field is empty and springs up above it on
 * focus or when text arrives. The owner holds the text and passes it back as value; the view model
 * holds the focus highlight and one animated number that drives the title's opacity and position
 * together. Focus, blur and changes of value from outside meet in animatedTitle.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { createRef } from "react";
import {
  Animated,
  type DimensionValue,
  Pressable,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { onNativeDriver } from "velmora-ui";
import { AppStyleManager } from "../AppStyleManager";

/** Any other setting of a text field is handed on to it. */
interface FloatingLabelInputProps extends Omit<TextInputProps, "onPress"> {
  /** Rises above the field as soon as there is text in it. */
  title?: string;
  value: string;
  width: DimensionValue;
  handleTextChanged: (text: string) => void;
  /** The keyboard's return key. */
  handleOnSubmit: () => void;
  /** The field was pressed or has the focus. */
  onPress?: () => void;
  isCorrect?: boolean;
  isEmail?: boolean;
}

interface FloatingLabelInputState {
  isFocus: boolean;
}

/** The park's text field. */
export class FloatingLabelInput extends ContentView<
  FloatingLabelInputProps,
  FloatingLabelInputState,
  FloatingLabelInputViewModel,
  FloatingLabelInputStyle
> {
  constructor(props: FloatingLabelInputProps) {
    super(props);
    this.bind(new FloatingLabelInputViewModel(this), new FloatingLabelInputStyle(this));
  }

  render() {
    const { binding, style } = this;
    // What is left in field is spread after the defaults and before the fixed handlers: an owner
    // may replace keyboardType or onSubmitEditing, but its own onFocus, onBlur or onPressIn would
    // be dropped.
    const { title, width, handleTextChanged, onPress, handleOnSubmit, isCorrect, isEmail, ...field } =
      this.props;
    return (
      <View style={{ width }}>
        <TextInput
          ref={binding.input}
          aria-label={title ?? field.placeholder}
          placeholderTextColor="#797980"
          allowFontScaling={false}
          keyboardType="default"
          returnKeyType="done"
          onSubmitEditing={() => binding.handleOnSubmit()}
          {...field}
          style={[style.field, this.state.isFocus && style.focus, field.style]}
          onChangeText={handleTextChanged}
          onFocus={() => binding.onFocus()}
          onPressIn={() => binding.onFocus()}
          onBlur={() => binding.onBlur()}
          onEndEditing={undefined}
        />
        {title && this.title(title)}
      </View>
    );
  }

  private title(title: string) {
    // A press on the title does not reach the field under it, so the title passes the focus on
    // itself.
    const { binding, style } = this;
    const translateY = binding.rise.interpolate({ inputRange: [0, 1], outputRange: [0, -24] });
    return (
      <Animated.View style={[style.title, { opacity: binding.rise, transform: [{ translateY }] }]}>
        {/* The field has the name already. */}
        <Pressable aria-hidden focusable={false} tabIndex={-1} onPress={() => binding.focusInput()}>
          <Text style={[style.titleText, this.state.isFocus && style.titleFocus]} allowFontScaling={false}>
            {title}
          </Text>
        </Pressable>
      </Animated.View>
    );
  }
}

class FloatingLabelInputViewModel extends ContentViewModel<FloatingLabelInputProps, FloatingLabelInputState> {
  readonly input = createRef<TextInput>();
  /** From 0, the title hidden in the field, to 1, above it. */
  readonly rise = new Animated.Value(0);

  constructor(view: FloatingLabelInput) {
    super(view);
    this.initialState({ isFocus: false });
  }

  /**
   * A field that is mounted with text gets its title without waiting for a focus.
   */
  componentDidMount() {
    if (this.props().value) this.animatedTitle(1);
  }

  /**
   * Compares filled with empty, not the texts: "" to "Anna" raises the title, "Anna" to "Ann"
   * starts nothing.
   */
  componentDidUpdate({ value: before }: FloatingLabelInputProps) {
    const { value } = this.props();
    // Filled or emptied by its owner while nobody types in it.
    if (Boolean(value) !== Boolean(before) && !this.input.current?.isFocused()) {
      this.animatedTitle(value ? 1 : 0);
    }
  }

  focusInput() {
    this.input.current?.focus();
    // Needed where the field has the focus already but lost the highlight at the return key, since
    // focus() then brings no event.
    this.setField({ isFocus: true });
  }

  /**
   * Serves both the press and the focus, so a single tap may run the owner's onPress twice.
   */
  onFocus() {
    this.props().onPress?.();
    this.animatedTitle(1);
    this.setField({ isFocus: true });
  }

  /** The highlight stays until the return key is pressed. */
  onBlur() {
    if (!this.props().value) this.animatedTitle(0);
  }

  handleOnSubmit() {
    this.setField({ isFocus: false });
    this.props().handleOnSubmit();
  }

  /**
   * The native driver can move opacity and transform but no layout property such as height, which
   * limits what rise may feed.
   */
  animatedTitle(toValue: 0 | 1) {
    Animated.spring(this.rise, { toValue, useNativeDriver: onNativeDriver }).start();
  }
}

class FloatingLabelInputStyle extends ContentViewStyle {
  /**
   * Stands first because the fields below read it while the object is being built.
   */
  private readonly park = AppStyleManager.current;
  field: TextStyle = {
    width: "100%",
    height: 38,
    paddingVertical: 0,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: "white",
    borderRadius: 15,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.12)",
    color: this.park.COLOR_31,
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    fontWeight: "400",
    // The border shows the focus, in place of a browser's own ring.
    outlineStyle: "solid",
    outlineWidth: 0,
  };
  focus: ViewStyle = { borderColor: this.park.GRADIANT_START_COLOR };
  /**
   * The box's centre lies 25 above the field's lower edge; risen by 24 it is at 49, which is 11
   * above the upper edge of the 38 high field. As this takes no room in the layout, the owner must
   * leave some above.
   */
  title: ViewStyle = {
    position: "absolute",
    left: 20,
    bottom: 0,
    height: 50,
    justifyContent: "center",
    pointerEvents: "box-none",
  };
  titleText: TextStyle = {
    paddingHorizontal: 7,
    borderRadius: 10,
    overflow: "hidden",
    backgroundColor: "white",
    color: "#797980",
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
  };
  titleFocus: TextStyle = { color: this.park.GRADIANT_START_COLOR };
}
