import { useState } from "react";
import { WebView as PhoneWebView, type WebViewProps } from "react-native-webview";

/** In milliseconds. A page that ends every web view would otherwise be drawn without a pause. */
const BEFORE_NEXT = 1000;

/**
 * A web view that outlives its process, which a phone may end while the app rests. It begins anew, under another
 * key: `reload` would bring back no text that was given as HTML.
 */
export function WebView(props: WebViewProps) {
  const [life, setLife] = useState(0);
  // The library may tell the same end twice: also when the old view is taken away.
  const beginAnew = () => void setTimeout(() => setLife((latest) => Math.max(latest, life + 1)), BEFORE_NEXT);
  return (
    <PhoneWebView
      {...props}
      key={life}
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
    />
  );
}
