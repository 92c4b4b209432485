import { type ReactNode, startTransition, useEffect, useState } from "react";

/** Draws its content once the page around it is on screen, so that what the visitor came for stands sooner. */
export function Later({ children }: { children: () => ReactNode }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    // The first frame is the one that shows the page. A transition, so that a touch need not wait for it.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => startTransition(() => setDue(true)));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue ? children() : null;
}
