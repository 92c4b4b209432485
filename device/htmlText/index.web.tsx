/*
 * Shows HTML in a sandboxed frame. The shared hooks build its document and keep its height; the
 * frame posts its news to the window, where a listener passes it to `hear`.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import type { FontFile } from "../fonts";
import { useFontFace, useHtmlDocument } from "./htmlDocument";
import type * as phone from "./index";

export const HtmlText: typeof phone.HtmlText = (props) => {
  const fontFace = useFontFace(props.font, readAddress);
  const { source, height, hear } = useHtmlDocument(props, fontFace);
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(hear);
  // The listener is added once, but `hear` is new with each drawing and bound to the current text,
  // width and handler. Without this step, news would go to the first one.
  latest.current = hear;
  useEffect(() => {
    function receive({ source: sender, data }: MessageEvent) {
      // Every text on the page hears every message, so the sender decides. A missing sender must
      // not match a frame that has no window.
      if (sender && sender === frame.current?.contentWindow) latest.current(data);
    }
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, []);
  return (
    <View style={{ height, pointerEvents: props.onLinkPress ? "auto" : "none" }}>
      {props.html && fontFace !== undefined && (
        // Without "allow-same-origin" it has an origin of its own, and the app's storage is out of its reach.
        <iframe
          ref={frame}
          title="HTML"
          srcDoc={source}
          sandbox="allow-scripts"
          style={{ width: "100%", height: "100%", border: 0 }}
        />
      )}
    </View>
  );
};

async function readAddress(file: FontFile): Promise<string> {
  const answer = await fetch(String(file));
  // `fetch` also succeeds with an error page, which would otherwise be taken for the font.
  if (!answer.ok) throw new Error(`The font ${file} cannot be read`);
  const data = await answer.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => resolve(String(reader.result)));
    reader.addEventListener("error", () => reject(reader.error));
    reader.readAsDataURL(data);
  });
}
