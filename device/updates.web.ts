import { benchAnswer } from "./bench";
import type * as phone from "./updates";

/** Long enough for a person to see each step. */
const STEP = 400;

const pause = () => new Promise((resolve) => setTimeout(resolve, STEP));

export const findUpdate: typeof phone.findUpdate = async () => {
  const answer = benchAnswer("update");
  if (!answer) return undefined;
  const { mandatory, received, total, outcome } = answer;
  return {
    mandatory,
    async install(onProgress) {
      onProgress({ received: 0, total });
      await pause();
      onProgress({ received, total });
      if (!outcome) return new Promise(() => {});
      await pause();
      if (outcome === "failed") throw new Error("The update could not be downloaded");
      if (received < total) onProgress({ received: total, total });
      await pause();
    },
  };
};

export const restart: typeof phone.restart = async () => {
  // The page that loads now is the new version: with the update still to come, it would reload for ever.
  if (window.bench) window.bench.answers = { ...window.bench.answers, update: undefined };
  window.location.reload();
};
