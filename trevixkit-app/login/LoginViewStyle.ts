/*
 * Sets the side padding of the login form and the margins around its title, button and separator.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";

/** Of both login pages. */
export class LoginViewStyle extends ContentViewStyle {
  form: ViewStyle = { paddingHorizontal: 20 };
  title: ViewStyle = { marginTop: 20, marginBottom: 5 };
  button: ViewStyle = { marginTop: 25, marginBottom: 5 };
  separator: ViewStyle = { flexGrow: 0, marginBottom: 20 };
}
