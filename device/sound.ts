import { createAudioPlayer, setAudioModeAsync } from "expo-audio";

/** A file of the app, as `require` gives it. */
export type SoundSource = number | string;

export interface Sound {
  /** From the beginning, at full volume; done when the sound has ended. */
  play(): Promise<void>;
}

/** Ready to be played at once, also on a phone that is switched to silent. */
export async function loadSound(source: SoundSource): Promise<Sound> {
  await setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(source);
  await new Promise<void>((resolve, reject) => {
    const subscription = player.addListener("playbackStatusUpdate", ({ isLoaded, error }) => {
      if (!isLoaded && !error) return;
      subscription.remove();
      if (!error) return resolve();
      player.remove();
      reject(new Error(error));
    });
  });
  return {
    play: () =>
      new Promise((resolve, reject) => {
        const subscription = player.addListener("playbackStatusUpdate", ({ didJustFinish, error }) => {
          if (!didJustFinish && !error) return;
          subscription.remove();
          if (error) reject(new Error(error));
          else resolve();
        });
        player.volume = 1;
        // The player stays where the sound ended, and would play nothing the next time.
        player.seekTo(0).then(() => player.play(), reject);
      }),
  };
}
