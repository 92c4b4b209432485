import { ScrollView } from "react-native";
import type * as phone from "./keyboard";

export const KeyboardRoot: typeof phone.KeyboardRoot = ({ children }) => <>{children}</>;

/** Browsers keep the field in sight by themselves. */
export const KeyboardScrollView: typeof phone.KeyboardScrollView = ({ bottomOffset, ...props }) => (
  <ScrollView {...props} />
);
