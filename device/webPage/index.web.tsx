import { View } from "react-native";
import type * as phone from "./index";
import { toWebAddress } from "./webAddress";

/**
 * Any page may lead to the app's own address. So none keeps its origin, nor does a window that it opens: it
 * would get at the app's storage.
 */
const PERMISSIONS = "allow-scripts allow-forms allow-popups";

export const WebPage: typeof phone.WebPage = ({ url, onLoad, onFailure }) => {
  const address = toWebAddress(url);
  if (!address || !URL.canParse(address)) return <View style={{ flex: 1 }} />;
  return (
    <iframe
      src={address}
      title={new URL(address).host}
      sandbox={PERMISSIONS}
      // A frame tells of an error page as of any other.
      onLoad={() => (navigator.onLine ? onLoad?.() : onFailure?.())}
      style={{ flex: "1 1 0%", minHeight: 0, width: "100%", border: 0, background: "white" }}
    />
  );
};
