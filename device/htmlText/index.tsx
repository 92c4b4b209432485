import { Asset } from "expo-asset";
import { File } from "expo-file-system";
import { View } from "react-native";
import type { FontFile } from "../fonts";
import { WebView } from "../webView";
import { useFontFace, useHtmlDocument } from "./htmlDocument";

export interface HtmlTextProps {
  html: string | null | undefined;
  /** Style sheet of the text. The page behind it shows through unless it sets a background. */
  css?: string;
  /** A font for the style sheet to name. A small file, since each text carries it. */
  font?: { name: string; file: FontFile };
  /** Gets the address of a pressed link. Without it the text takes no touches at all. */
  onLinkPress?: (url: string) => void;
}

/** HTML from outside, as wide as its place and as high as it needs, shut off from the app. */
export function HtmlText(props: HtmlTextProps) {
  const fontFace = useFontFace(props.font, readAddress);
  const { source, height, hear } = useHtmlDocument(props, fontFace);
  return (
    <View style={{ height, pointerEvents: props.onLinkPress ? "auto" : "none" }}>
      {props.html && fontFace !== undefined && (
        <WebView
          source={{ html: source }}
          style={{ flex: 1, backgroundColor: "transparent" }}
          scrollEnabled={false}
          overScrollMode="never"
          allowFileAccess={false}
          originWhitelist={["*"]}
          onShouldStartLoadWithRequest={({ url }) => url === "about:blank"}
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
        />
      )}
    </View>
  );
}

async function readAddress(file: FontFile): Promise<string> {
  const asset = await Asset.fromModule(file).downloadAsync();
  return `data:font/${asset.type};base64,${await new File(asset.localUri ?? asset.uri).base64()}`;
}
