import type { ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from "react-native-keyboard-controller";

export interface KeyboardScrollProps extends ScrollViewProps {
  /** Space left between the keyboard and the line being typed. */
  bottomOffset?: number;
  ref?: Ref<ScrollView>;
}

/** Stands once, around the whole app. */
export function KeyboardRoot({ children }: { children: ReactNode }) {
  return <KeyboardProvider>{children}</KeyboardProvider>;
}

/** Keeps the field with the focus above the keyboard. A button reacts to the first press while it is open. */
export function KeyboardScrollView({ ref, ...props }: KeyboardScrollProps) {
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
    />
  );
}
