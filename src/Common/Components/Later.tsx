import { type ReactNode, startTransition, useEffect, useState } from "react";

let isStarting = true;

/** From now on pages are drawn whole: their code has run before, and a part that came later would jump in. */
export function endStart() {
  isStarting = false;
}

/** While the app starts, draws its content once the page around it is on screen, which then stands sooner. */
export function Later({ children }: { children: () => ReactNode }) {
  const [isDue, setDue] = useState(!isStarting);
  useEffect(() => {
    // The first frame is the one that shows the page. A transition, so that a touch need not wait for it.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => startTransition(() => setDue(true)));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue ? children() : null;
}
