import { View } from "react-native";
import { SettingConstants } from "../Registries/SettingConstants";

/** The host's loading element in the middle of a page; a view without room to spare keeps the element's size. */
export const WaitingView = () => (
  <View style={{ flexGrow: 1, justifyContent: "center" }}>{SettingConstants.LOADING}</View>
);
