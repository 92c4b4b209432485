/*
 * Shows the camera in a video element and looks for codes in its picture, about five times a
 * second at most. One effect opens the camera, and the stream it leaves in the state starts two
 * others, for reading and for the lamp. Closing the scanner aborts their signals, which stops the
 * tracks and ends the reading loop. Codes from the camera and texts from the bench both pass
 * through the `read` of `useReading`, so the same arming holds for both.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { offer } from "../bench";
import type * as phone from "./index";
import { useReading } from "./reading";

type Read = (text: string) => void;

/** Those now open, the topmost last. */
const scanners: Read[] = [];

/**
 * Not through the camera package that phones use: its browser form leaves the camera on when the scanner is
 * closed before the visitor has answered, and fetches its reader from a public host.
 */
export const Scanner: typeof phone.Scanner = ({
  ref,
  onRead,
  readsCards = false,
  isLit = false,
  refusal,
}) => {
  const read = useReading(ref, onRead);
  const video = useRef<HTMLVideoElement>(null);
  const [camera, setCamera] = useState<MediaStream>();
  const [isRefused, setRefused] = useState(false);

  useEffect(() => {
    scanners.push(read);
    // Taken out by its own place, since scanners need not close in the order they opened.
    return () => void scanners.splice(scanners.lastIndexOf(read), 1);
  }, [read]);

  useEffect(() => {
    const closing = new AbortController();
    openCamera(closing.signal).then(setCamera, (error) => {
      console.warn(error);
      setRefused(true);
    });
    return () => closing.abort();
  }, []);

  // Runs again when `readsCards` changes: the old loop is aborted and a new detector made, while
  // the camera stays open.
  useEffect(() => {
    if (!camera || !video.current) return;
    const closing = new AbortController();
    video.current.srcObject = camera;
    readCodes(video.current, readsCards, read, closing.signal).catch(console.warn);
    return () => closing.abort();
  }, [camera, readsCards, read]);

  useEffect(() => {
    const lamp = { torch: isLit } as MediaTrackConstraintSet;
    // Not every camera has one.
    camera
      ?.getVideoTracks()[0]
      ?.applyConstraints({ advanced: [lamp] })
      .catch(() => {});
  }, [camera, isLit]);

  if (isRefused) return <View style={{ flex: 1 }}>{refusal}</View>;
  // Drawn before there is a stream, so that the element exists when the camera arrives.
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      aria-hidden
      style={{ flex: "1 1 0%", minHeight: 0, width: "100%", objectFit: "cover" }}
    />
  );
};

async function openCamera(closing: AbortSignal): Promise<MediaStream> {
  const camera = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: "environment", width: { ideal: 1280 } },
  });
  const close = () => {
    for (const track of camera.getTracks()) track.stop();
  };
  // A signal that is already aborted fires no further event, so a scanner closed during the
  // question must stop its camera here.
  if (closing.aborted) close();
  closing.addEventListener("abort", close);
  return camera;
}

async function readCodes(video: HTMLVideoElement, readsCards: boolean, read: Read, closing: AbortSignal) {
  // Loaded when a camera is first read from, not with the page.
  const { BarcodeDetector, setZXingModuleOverrides } = await import("barcode-detector/ponyfill");
  const program: string = require("zxing-wasm/reader/zxing_reader.wasm");
  setZXingModuleOverrides({ locateFile: () => program });
  const detector = new BarcodeDetector({
    formats: readsCards ? ["qr_code", "code_128", "code_39", "ean_13", "itf", "pdf417"] : ["qr_code"],
  });
  while (!closing.aborted) {
    if (video.readyState >= video.HAVE_CURRENT_DATA) {
      const [code] = await detector.detect(video);
      // Asked again because the scanner may have closed during the detection.
      if (code && !closing.aborted) read(code.rawValue);
    }
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

// A scan from the bench goes to the scanner opened last.
offer({
  scan(text) {
    const read = scanners.at(-1);
    if (!read) throw new Error("No scanner is open");
    read(text);
  },
});
