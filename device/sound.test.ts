// The phone's form, over a player that stays at its end as the phone's does.
type Status = { isLoaded?: boolean; didJustFinish?: boolean };
const listeners = new Set<(status: Status) => void>();
/**
 * A copy is walked, so a listener may remove itself while it is being told.
 */
const tell = (status: Status) => {
  for (const listener of [...listeners]) listener(status);
};
let position = 0;

jest.doMock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => {
    // Told from a timer, once loadSound has added its listener; told at once, it would reach
    // nobody and the load would hang.
    setTimeout(() => tell({ isLoaded: true }));
    return {
      addListener: (_event: string, listener: (status: Status) => void) => {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
      seekTo: async (place: number) => {
        position = place;
      },
      play: () => {
        // At the end nothing is told, so a second play without seekTo(0) would never finish.
        if (position === 1) return;
        position = 1;
        setTimeout(() => tell({ didJustFinish: true }));
      },
    };
  },
}));

const { loadSound } = require("./sound.ts") as typeof import("./sound");

test("a sound plays to its end, each time from the beginning", async () => {
  const sound = await loadSound("coins.mp3");
  await sound.play();
  await sound.play();
  // The listener of the load and those of both plays are gone.
  expect(listeners.size).toBe(0);
});
