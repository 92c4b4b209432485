import { ResponsiveHelper } from "platform-client";
import { View } from "react-native";
import { SettingConstants } from "../Common/Registries/SettingConstants";

/** Stands in for the member's header until the profile has come. */
export function HomeHeaderLoadingView() {
  const size = { width: ResponsiveHelper.getWidth(70), height: ResponsiveHelper.getHeight(40) };
  return (
    <View style={[size, { alignSelf: "center", justifyContent: "center" }]}>
      {SettingConstants.LOADING_HEADER}
    </View>
  );
}
