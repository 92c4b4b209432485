import { ContentView } from "framework";
import {
  Animated,
  type KeyboardTypeOptions,
  Pressable,
  type StyleProp,
  Text,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ImageConstants } from "../Registries/ImageConstants";
import { FormTextInputStyle } from "./FormTextInputStyle";
import { FormTextInputViewModel } from "./FormTextInputViewModel";
import { InputErrorLine } from "./InputErrorLine";

export interface FormTextInputProps {
  /** "text", "code", "password" or "email"; others are typed as they come. */
  type?: string;
  /** Key of the title, which rises out of the box to make room for text. A field without one is lower. */
  title?: string;
  /** The field's name for a screen reader where it has no title. */
  "aria-label"?: string;
  value?: string;
  onChangeText: (text: string) => void;
  onEndEditing?: () => void;
  onSubmitEditing?: () => void;
  returnKeyType?: "next" | "done";
  blurOnSubmit?: boolean;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  isError?: boolean;
  /** Already translated. */
  errorText?: string;
  /** A hint under a password or an e-mail address. */
  showTextHelper?: boolean;
  /** The field takes the focus each time this turns true. */
  isFocused?: boolean;
  onPress?: () => void;
  disable?: boolean;
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export interface FormTextInputState {
  /** What was typed last. */
  input: string;
  /** The title has left the box and no longer takes presses. */
  disable: boolean;
  showPassword: boolean;
  /** From 0, inside the box, to 1, above it. */
  title: Animated.Value;
}

const HELPERS = new Map([
  ["password", "error.password.message.min"],
  ["email", "error.mail.message"],
]);

/** The text field of every kit form. */
export class FormTextInput extends ContentView<
  FormTextInputProps,
  FormTextInputState,
  FormTextInputViewModel,
  FormTextInputStyle
> {
  constructor(props: FormTextInputProps) {
    super(props);
    this.bind(new FormTextInputViewModel(this), new FormTextInputStyle(this));
  }

  render() {
    const { type = "", title, isError, disable, rounded, showTextHelper } = this.props;
    const { binding, style } = this;
    const isPassword = type === "password";
    const helper = showTextHelper && HELPERS.get(type);
    return (
      <View style={this.props.style}>
        <View style={title ? style.titled : undefined}>
          <TextInput
            ref={binding.box}
            aria-label={title ? binding.translate(title) : this.props["aria-label"]}
            value={this.props.value}
            onChangeText={(text) => binding.onChangeText(text)}
            onPress={() => binding.onFocus()}
            onFocus={() => binding.onFocus()}
            onBlur={() => binding.onBlur()}
            onSubmitEditing={this.props.onSubmitEditing}
            returnKeyType={this.props.returnKeyType}
            blurOnSubmit={this.props.blurOnSubmit}
            keyboardType={this.props.keyboardType}
            maxLength={this.props.maxLength}
            autoCapitalize={binding.getAutocapitalize()}
            autoCorrect={false}
            secureTextEntry={isPassword && !this.state.showPassword}
            editable={!disable}
            allowFontScaling={false}
            style={[
              style.box,
              isPassword && style.boxWithEye,
              rounded && style.rounded,
              isError && style.wrong,
              disable && style.disabled,
              this.props.inputStyle,
            ]}
          />
          {isPassword && this.eye()}
          {title && this.title(title)}
        </View>
        {helper && <TranslationView style={style.helper}>{helper}</TranslationView>}
        {isError && <InputErrorLine isError errorText={this.props.errorText} />}
      </View>
    );
  }

  private eye() {
    const { showPassword } = this.state;
    return (
      <Pressable
        role="switch"
        aria-label={this.binding.translate("generic.show.password")}
        aria-checked={showPassword}
        hitSlop={12}
        onPress={() => this.binding.showPassword()}
        style={this.style.eye}
      >
        {ImageHelper.switchImage(
          showPassword ? ImageConstants.EYE_OPEN : ImageConstants.EYE_CLOSE,
          "contain",
        )}
      </Pressable>
    );
  }

  private title(key: string) {
    const { style } = this;
    const { title, disable } = this.state;
    const { up, right } = style.lift;
    const between = (rest: number, lifted: number) =>
      title.interpolate({ inputRange: [0, 1], outputRange: [rest, lifted] });
    return (
      <Animated.View
        style={[
          style.title,
          this.props.type === "password" && style.titleBesideEye,
          disable && style.titleLetsPressesThrough,
          {
            opacity: between(0.6, 1),
            transform: [{ translateY: between(0, up) }, { translateX: between(0, right) }],
          },
        ]}
      >
        {/* The input has the name already. */}
        <Pressable aria-hidden focusable={false} tabIndex={-1} onPress={() => this.binding.focusInput()}>
          <Text allowFontScaling={false} numberOfLines={1} style={style.titleText}>
            {this.binding.translate(key)}
          </Text>
        </Pressable>
      </Animated.View>
    );
  }
}
