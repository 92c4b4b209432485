import { View } from "react-native";
import type * as phone from "./index";
import { toWebAddress } from "./webAddress";

export const WebPage: typeof phone.WebPage = ({ url, onLoad, onFailure }) => {
  const address = toWebAddress(url);
  if (!address) return <View style={{ flex: 1 }} />;
  return (
    <iframe
      src={address}
      title={new URL(address).host}
      sandbox={permissionsOf(address)}
      // A frame tells of an error page as of any other.
      onLoad={() => (navigator.onLine ? onLoad?.() : onFailure?.())}
      style={{ flex: "1 1 0%", minHeight: 0, width: "100%", border: 0, background: "white" }}
    />
  );
};

/**
 * Never the one to take the app's own place. Pages keep their own storage, which many need, except those
 * that lie beside the app: they would get at the app's.
 */
function permissionsOf(address: string): string {
  const permissions = "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox";
  return new URL(address).origin === location.origin ? permissions : `${permissions} allow-same-origin`;
}
