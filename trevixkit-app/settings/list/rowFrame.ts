import type { ViewStyle } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

const CARD: ViewStyle = { marginVertical: 5, padding: 8, borderRadius: 15, backgroundColor: "white" };

/** A row of the settings or of the languages is a card, or a band of these measures over a line. */
export const rowFrame = (band: ViewStyle): ViewStyle =>
  SettingConstants.SETTINGS_ITEM_SPLIT
    ? CARD
    : { ...band, borderBottomWidth: 1, borderBottomColor: "lightgrey" };
