/**
 * Makes the sound of earned coins: a handful of them falling, then a rising chord. Run it by hand after a
 * change, and commit what it writes: npx tsx scripts/coinsSound.ts
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";

const RATE = 22_050;
const SECONDS = 1.8;

/** When it is struck, its pitch in hertz, and the seconds in which it fades to about a third. */
type Strike = [start: number, pitch: number, fading: number];

const coins = [0, 0.09, 0.15, 0.26, 0.31, 0.41, 0.47, 0.52].map(
  (start, index): Strike => [start, 2350 + ((index * 370) % 900), 0.05],
);
const chord = [1047, 1319, 1568, 2093].map((pitch, index): Strike => [0.65 + index * 0.09, pitch, 0.2]);

/** The overtones of a small metal disc are no multiples of its pitch. */
const OVERTONES = [
  [1, 1],
  [1.73, 0.3],
  [2.76, 0.15],
];

function ring([start, pitch, fading]: Strike, time: number) {
  const age = time - start;
  if (age < 0) return 0;
  // Without the first two milliseconds of swelling a loudspeaker clicks.
  const loudness = Math.min(age / 0.002, 1) * Math.exp(-age / fading);
  const waves = OVERTONES.map(([ratio, share]) => share * Math.sin(2 * Math.PI * pitch * ratio * age));
  return loudness * sum(waves);
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** One channel of 16 bits, its loudest moment a little below the limit. */
function waveFile(samples: number[]) {
  const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  const file = Buffer.alloc(44 + 2 * samples.length);
  file.write("RIFF", 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(2 * RATE, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write("data", 36);
  file.writeUInt32LE(2 * samples.length, 40);
  for (const [index, sample] of samples.entries()) {
    file.writeInt16LE(Math.round((sample / peak) * 26_000), 44 + 2 * index);
  }
  return file;
}

const strikes = [...coins, ...chord];
const samples = Array.from({ length: RATE * SECONDS }, (_, index) =>
  sum(strikes.map((strike) => ring(strike, index / RATE))),
);
writeFileSync(join(__dirname, "../trevixkit-app/Common/Assets/default_coins_earned.wav"), waveFile(samples));
