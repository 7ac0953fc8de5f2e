// Writes all sound effects into src/assets/sounds: `node scripts/make-sounds.mjs`.
import { writeFileSync } from "node:fs";
import { join } from "node:path";

const RATE = 16_000;
/** Seconds in which a sound swells and dies away, so that it neither begins nor ends with a click. */
const EDGE = 0.005;

/** A struck note, so many semitones above the middle C. Times are seconds. */
const bell = (semitones, start, length, loudness = 0.4) => ({
  start,
  length,
  getSample(time) {
    const angle = 2 * Math.PI * 261.63 * 2 ** (semitones / 12) * time;
    const tone = Math.sin(angle) + 0.25 * Math.sin(2 * angle) + 0.08 * Math.sin(3 * angle);
    return loudness * tone * Math.exp((-5 * time) / length);
  },
});

/** Air that is moved. The noise is the same in every run, and so is the file. */
function breath(length, loudness) {
  let [seed, level] = [1, 0];
  return {
    start: 0,
    length,
    getSample(time) {
      seed = (seed * 16_807) % 2_147_483_647;
      level += 0.25 * (seed / 1_073_741_823 - 1 - level);
      return loudness * level * Math.sin((Math.PI * time) / length) ** 2;
    },
  };
}

/** Notes one after the other; the last one rings on. */
const tune = (notes, step, ring) =>
  notes.map((note, index) => bell(note, index * step, index === notes.length - 1 ? ring : 3 * step));

const sounds = {
  tab: [bell(14, 0, 0.06)],
  tap: [bell(28, 0, 0.07, 0.1)],
  flip: [breath(0.16, 0.7)],
  correct: tune([16, 24], 0.09, 0.35),
  incorrect: tune([-2, -6], 0.13, 0.35),
  "game-end": [breath(0.5, 0.3), ...tune([7, 12, 14, 19], 0.11, 0.6)],
  "speech-result": tune([12, 19], 0.07, 0.3),
  "no-connection": tune([4, 4, -1], 0.12, 0.3),
  purchase: tune([28, 35], 0.08, 0.52),
  "pass-short-cut": tune([12, 16, 19, 24], 0.11, 0.71),
  "pass-final-exam": tune([12, 16, 19, 24, 19, 24, 28], 0.11, 0.71),
  "reward-good": tune([19, 24], 0.1, 0.6),
  "reward-great": tune([16, 19, 24, 28], 0.09, 0.83),
  "reward-excellent": [...tune([12, 16, 19, 24, 19, 24, 28], 0.09, 0.8), bell(12, 0.54, 0.8, 0.2)],
};

function mix(voices) {
  const end = Math.max(...voices.map(({ start, length }) => start + length));
  const samples = new Float64Array(Math.ceil(end * RATE) + 1);
  for (const { start, length, getSample } of voices)
    for (let at = 0; at < length * RATE - 1; at++) {
      const time = at / RATE;
      samples[Math.round(start * RATE) + at] +=
        getSample(time) * Math.min(1, time / EDGE, (length - time) / EDGE);
    }
  return samples;
}

/** One channel of 16 bits. */
function toWave(samples) {
  const wave = Buffer.alloc(44 + 2 * samples.length);
  wave.write("RIFF", 0);
  wave.writeUInt32LE(wave.length - 8, 4);
  wave.write("WAVEfmt ", 8);
  wave.writeUInt32LE(16, 16);
  wave.writeUInt16LE(1, 20);
  wave.writeUInt16LE(1, 22);
  wave.writeUInt32LE(RATE, 24);
  wave.writeUInt32LE(2 * RATE, 28);
  wave.writeUInt16LE(2, 32);
  wave.writeUInt16LE(16, 34);
  wave.write("data", 36);
  wave.writeUInt32LE(2 * samples.length, 40);
  for (const [at, sample] of samples.entries())
    wave.writeInt16LE(Math.round(Math.tanh(sample) * 32_767), 44 + 2 * at);
  return wave;
}

for (const [name, voices] of Object.entries(sounds))
  writeFileSync(join(import.meta.dirname, "../src/assets/sounds", `${name}.wav`), toWave(mix(voices)));
