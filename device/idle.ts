/** So long at most does work wait for a quiet moment. */
const PATIENCE = 500;

/** Does work that nobody waits for once the screen has been drawn and nothing else is to do. */
export function whenIdle(work: () => void): void {
  // Not every browser tells of such moments.
  if (typeof requestIdleCallback === "function") requestIdleCallback(() => work(), { timeout: PATIENCE });
  else setTimeout(work);
}
