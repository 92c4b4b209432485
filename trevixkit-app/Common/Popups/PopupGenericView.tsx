import { initialInsets } from "device/safeArea";
import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Animated, KeyboardAvoidingView, Platform, Pressable } from "react-native";
import { POPUP_TITLE, PopupContextProvider } from "./PopupContext";
import { PopupGenericViewModel } from "./PopupGenericViewModel";
import { PopupGenericViewStyle } from "./PopupGenericViewStyle";

export interface PopupGenericProps {
  /** Percent of the window's height: 30, "30" or "30%". Above 100 the sheet's top lies above the window. */
  height: number | string;
  /** In points: what the content needs where a short phone's share would hide its last control. */
  minHeight?: number;
  /** When false, neither a press beside the sheet nor the back button closes it. */
  isClosable?: boolean;
  /** Called when the popup begins to close. */
  closeFunction?: () => void;
}

export interface PopupGenericState {
  backgroundColor: string;
  /** From 0, the sheet below the window, to 1, the sheet in its place. */
  slide: Animated.Value;
  backdropOpacity: Animated.Value;
}

/** The room that Android's navigation bar takes at the foot of a sheet, which grows by it. */
export const navigationBar = () => (Platform.OS === "android" && initialInsets?.bottom) || 0;

/** The frame of every popup: a sheet that slides up from the bottom edge, over a darkened screen. */
export class PopupGenericView extends ContentView<
  PopupGenericProps,
  PopupGenericState,
  PopupGenericViewModel,
  PopupGenericViewStyle
> {
  constructor(props: PopupGenericProps) {
    super(props);
    this.bind(new PopupGenericViewModel(this), new PopupGenericViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { backgroundColor, slide, backdropOpacity } = this.state;
    const bar = navigationBar();
    const { heightScreen } = ResponsiveHelper;
    const least = Math.min(this.props.minHeight ?? 0, heightScreen);
    const asked = Math.max(ResponsiveHelper.getHeight(this.props.height), least);
    const height = Math.max(asked, Math.min(asked + bar, heightScreen));
    // What is to lie above the window takes none of its room.
    const marginTop = Math.min(0, heightScreen - height);
    const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
    return (
      <KeyboardAvoidingView behavior={Platform.OS === "ios" ? "padding" : "height"} style={style.container}>
        <Animated.View aria-hidden style={[style.backdrop, { opacity: backdropOpacity }]}>
          <Pressable style={style.backdropPress} onPress={binding.pressBackdrop} tabIndex={-1} />
        </Animated.View>
        <Animated.View
          ref={binding.sheet}
          role="dialog"
          aria-modal
          aria-labelledby={POPUP_TITLE}
          tabIndex={-1}
          // An iPhone's reader has no back button, but a gesture for it.
          onAccessibilityEscape={binding.pressOutside}
          // A press on a sheet that is leaving lands on the backdrop, so no choice is made twice.
          pointerEvents={binding.isClosing ? "none" : "auto"}
          {...(binding.isClosing && { inert: true })}
          style={[
            style.sheet,
            { height, marginTop, paddingBottom: bar, backgroundColor, transform: [{ translateY }] },
          ]}
        >
          <PopupContextProvider
            backgroundColor={backgroundColor}
            changeBackgroundColor={binding.changeBackgroundColor}
            closePopup={binding.closeAnimation}
          >
            {this.props.children}
          </PopupContextProvider>
        </Animated.View>
      </KeyboardAvoidingView>
    );
  }
}
