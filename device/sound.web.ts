/*
 * Plays a sound through one audio element of the browser, which is loaded once, then rewound and
 * used again for each play.
 */
import type * as phone from "./sound";

export const loadSound: typeof phone.loadSound = (source) =>
  new Promise((resolve, reject) => {
    const audio = new Audio(String(source));
    const fail = () => reject(new Error(audio.error?.message || "The sound cannot be read"));
    audio.addEventListener("error", fail, { once: true });
    audio.addEventListener("canplaythrough", () => resolve({ play: () => play(audio) }), { once: true });
    audio.load();
  });

async function play(audio: HTMLAudioElement): Promise<void> {
  // Listened for before playback starts, so that the end of a very short sound is not missed.
  const ended = new Promise((resolve) => audio.addEventListener("ended", resolve, { once: true }));
  audio.currentTime = 0;
  await audio.play();
  await ended;
}
