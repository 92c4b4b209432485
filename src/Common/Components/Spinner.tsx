import { translate } from "framework";
import { ActivityIndicator } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

/** Turns in the middle of the room that a page has left. */
export function Spinner({ color = AppStyleManager.current.PRIMARY_COLOR }: { color?: string }) {
  return (
    <ActivityIndicator
      size="large"
      color={color}
      aria-label={translate("member.popUp.Waiting")}
      style={{ flexGrow: 1 }}
    />
  );
}
