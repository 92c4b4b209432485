import { type Ref, useCallback, useImperativeHandle, useRef } from "react";
import type { ScannerHandle } from "./index";

/** A camera sees the same code many times a second. Only the first one is told, until the scanner is armed again. */
export function useReading(ref: Ref<ScannerHandle> | undefined, onRead: (text: string) => void) {
  const isArmed = useRef(true);
  const latest = useRef(onRead);
  latest.current = onRead;
  useImperativeHandle(ref, () => ({
    rearm() {
      isArmed.current = true;
    },
  }));
  return useCallback((text: string) => {
    if (!isArmed.current) return;
    isArmed.current = false;
    latest.current(text);
  }, []);
}
