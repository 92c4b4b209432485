import { GuestHelper } from "platform-client";
import { StyleSheet, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

/** A raised tab reaches up into the page, where it would cover the popup's last line. */
const FOOT = 30;

/** Only members order. The popup cannot be closed, so it lies inside the page and leaves the tab bar free. */
export function SignInForGuests() {
  if (!GuestHelper.getGuest()) return null;
  const foot = { borderBottomWidth: FOOT, borderBottomColor: ColorConstants.COLOR_POPUP_BACKGROUND };
  return <View style={[StyleSheet.absoluteFill, foot]}>{SettingConstants.getPopupLogin(false)}</View>;
}
