import type * as phone from "./share";

/** A browser without a share sheet copies the text. */
export const shareText: typeof phone.shareText = async (message) => {
  if (!navigator.share) return navigator.clipboard.writeText(message);
  try {
    await navigator.share({ text: message });
  } catch (error) {
    if ((error as Error).name !== "AbortError") throw error;
  }
};
