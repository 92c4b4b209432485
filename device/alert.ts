import { Alert } from "react-native";

export interface AlertButton {
  text?: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** The back button closes it, without running any button. Not on iOS, which has none. */
  cancelable?: boolean;
  /** It has gone without one of its buttons: by the back button, or on Android because another took its place. */
  onDismiss?: () => void;
}

/** Without buttons it has one that closes it. */
export function showAlert(
  title: string | undefined,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
): void {
  Alert.alert(title ?? "", message, buttons?.length ? buttons : undefined, options);
}
