/*
 * Plays the recordings of phonemes one after the other. A phoneme is turned into a file name, the
 * file name into a bundled sound, and that goes to the platform's player. The two exported players
 * share all of this and differ only in the first table, which is keyed by IPA letters or by
 * ARPAbet codes. A phoneme that cannot be played counts as not heard and does not stop those after
 * it.
 */
import { sound } from "@/platform/sound";
import type { SoundSource } from "@/platform/sound/types";
import { cmuIpaHelper } from "./cmuIpaHelper";

/** By file name. The bundler packs only the files that are named in full. */
const phonemeSounds: Readonly<Record<string, SoundSource>> = {
  "aa.wav": require("@/assets/sounds/phonemes/aa.wav"),
  "ae.wav": require("@/assets/sounds/phonemes/ae.wav"),
  "ah.wav": require("@/assets/sounds/phonemes/ah.wav"),
  "ao.wav": require("@/assets/sounds/phonemes/ao.wav"),
  "aw.wav": require("@/assets/sounds/phonemes/aw.wav"),
  "ay.wav": require("@/assets/sounds/phonemes/ay.wav"),
  "b.wav": require("@/assets/sounds/phonemes/b.wav"),
  "ch.wav": require("@/assets/sounds/phonemes/ch.wav"),
  "d.wav": require("@/assets/sounds/phonemes/d.wav"),
  "dh.wav": require("@/assets/sounds/phonemes/dh.wav"),
  "eh.wav": require("@/assets/sounds/phonemes/eh.wav"),
  "er.wav": require("@/assets/sounds/phonemes/er.wav"),
  "ey.wav": require("@/assets/sounds/phonemes/ey.wav"),
  "f.wav": require("@/assets/sounds/phonemes/f.wav"),
  "g.wav": require("@/assets/sounds/phonemes/g.wav"),
  "hh.wav": require("@/assets/sounds/phonemes/hh.wav"),
  "ih.wav": require("@/assets/sounds/phonemes/ih.wav"),
  "iy.wav": require("@/assets/sounds/phonemes/iy.wav"),
  "jh.wav": require("@/assets/sounds/phonemes/jh.wav"),
  "k.wav": require("@/assets/sounds/phonemes/k.wav"),
  "l.wav": require("@/assets/sounds/phonemes/l.wav"),
  "m.wav": require("@/assets/sounds/phonemes/m.wav"),
  "n.wav": require("@/assets/sounds/phonemes/n.wav"),
  "ng.wav": require("@/assets/sounds/phonemes/ng.wav"),
  "ow.wav": require("@/assets/sounds/phonemes/ow.wav"),
  "oy.wav": require("@/assets/sounds/phonemes/oy.wav"),
  "p.wav": require("@/assets/sounds/phonemes/p.wav"),
  "r.wav": require("@/assets/sounds/phonemes/r.wav"),
  "s.wav": require("@/assets/sounds/phonemes/s.wav"),
  "sh.wav": require("@/assets/sounds/phonemes/sh.wav"),
  "t.wav": require("@/assets/sounds/phonemes/t.wav"),
  "th.wav": require("@/assets/sounds/phonemes/th.wav"),
  "uh.wav": require("@/assets/sounds/phonemes/uh.wav"),
  "uw.wav": require("@/assets/sounds/phonemes/uw.wav"),
  "v.wav": require("@/assets/sounds/phonemes/v.wav"),
  "w.wav": require("@/assets/sounds/phonemes/w.wav"),
  "y.wav": require("@/assets/sounds/phonemes/y.wav"),
  "z.wav": require("@/assets/sounds/phonemes/z.wav"),
  "zh.wav": require("@/assets/sounds/phonemes/zh.wav"),
};

/**
 * A phoneme that the table lacks arrives here as undefined, falls to the default and finds no
 * source, so the answer is false.
 */
async function play(fileName = ""): Promise<boolean> {
  const source = phonemeSounds[fileName];
  if (source === undefined) return false;
  // A rejected play becomes false as well. Otherwise one failed sound would end the loop of the
  // player before its closing -1.
  return sound.play(source).then(
    () => true,
    () => false,
  );
}

/**
 * The player tells `onIndex` of each phoneme before it sounds, and -1 at the end. With `single` it plays that one
 * alone. It answers whether anything was heard.
 */
const createPlayer =
  (fileNames: Readonly<Record<string, string>>) =>
  async (_text: string, phonemes: readonly string[] = [], onIndex?: (index: number) => void, single = -1) => {
    // On an array `in` asks for an index, not for a value: of ["HH", "AH"] it finds 1, but neither
    // 5 nor the default -1, and then all are played.
    const isSingle = single in phonemes;
    let wasHeard = false;
    for (const [index, phoneme] of phonemes.entries()) {
      // Skipping inside the loop keeps the index that of the whole list, so `onIndex` gets 1 for
      // the second phoneme even when it is played alone.
      if (isSingle && index !== single) continue;
      // Comes before the sound is looked up, so silent phonemes are told too: ["SIL", "XX"] gives
      // 0, 1 and -1.
      onIndex?.(index);
      // Waiting here keeps the sounds from overlapping. One success is enough, and a later failure
      // does not take it back.
      if (await play(fileNames[phoneme])) wasHeard = true;
    }
    onIndex?.(-1);
    return wasHeard;
  };

/** Says phonemes one after the other, given in IPA letters. */
export const pronounceSyllable = createPlayer(cmuIpaHelper.audioName);

/** The same, given as ARPAbet codes. */
export const pronounceSyllableCMU = createPlayer(cmuIpaHelper.mapCMU);
