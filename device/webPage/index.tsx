import { StyleSheet, View } from "react-native";
import { WebView } from "../webView";
import { toWebAddress } from "./webAddress";

export interface WebPageProps {
  /** Only http and https. Anything else shows an empty page. */
  url: string;
  onLoad?: () => void;
  /** The page cannot be reached. A browser knows this only when it is offline. */
  onFailure?: () => void;
}

/** A page of the web inside the app. Fills its place. */
export function WebPage({ url, onLoad, onFailure }: WebPageProps) {
  const address = toWebAddress(url);
  if (!address) return <View style={{ flex: 1 }} />;
  return (
    <WebView
      source={{ uri: address }}
      style={{ flex: 1 }}
      allowFileAccess={false}
      onLoad={onLoad}
      onError={onFailure}
      renderError={() => <View style={[StyleSheet.absoluteFill, { backgroundColor: "white" }]} />}
    />
  );
}
