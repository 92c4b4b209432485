import * as Updates from "expo-updates";

export interface UpdateProgress {
  received: number;
  total: number;
}

/** A newer version of the app's scripts. */
export interface Update {
  /** Set by whoever publishes the update, as "mandatory" in its metadata. */
  mandatory: boolean;
  /**
   * Downloads the update and installs it for the next start; fails when either does. The last progress
   * told is the whole: from then on the update is being installed.
   */
  install(onProgress: (progress: UpdateProgress) => void): Promise<void>;
}

export async function findUpdate(): Promise<Update | undefined> {
  if (!Updates.isEnabled) return undefined;
  const { manifest } = await Updates.checkForUpdateAsync();
  if (!manifest) return undefined;
  const metadata = "metadata" in manifest ? (manifest.metadata as { mandatory?: unknown }) : {};
  return { mandatory: String(metadata.mandatory) === "true", install };
}

async function install(onProgress: (progress: UpdateProgress) => void): Promise<void> {
  // The phone tells a fraction only.
  const total = 100;
  const subscription = Updates.addUpdatesStateChangeListener(({ context }) => {
    const received = Math.floor(context.downloadProgress * total);
    if (context.isDownloading && received < total) onProgress({ received, total });
  });
  try {
    await Updates.fetchUpdateAsync();
    onProgress({ received: total, total });
  } finally {
    subscription.remove();
  }
}

/** Starts the app again, in the version installed last. */
export function restart(): Promise<void> {
  return Updates.reloadAsync();
}
