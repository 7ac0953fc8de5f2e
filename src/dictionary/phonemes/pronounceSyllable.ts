import { sound } from "@/platform/sound";
import { cmuIpaHelper } from "./cmuIpaHelper";
import { phonemeSounds } from "./phonemeSounds";

async function play(fileName = ""): Promise<boolean> {
  const source = phonemeSounds[fileName];
  if (source === undefined) return false;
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
    const isSingle = single in phonemes;
    let wasHeard = false;
    for (const [index, phoneme] of phonemes.entries()) {
      if (isSingle && index !== single) continue;
      onIndex?.(index);
      if (await play(fileNames[phoneme])) wasHeard = true;
    }
    onIndex?.(-1);
    return wasHeard;
  };

/** Says phonemes one after the other, given in IPA letters. */
export const pronounceSyllable = createPlayer(cmuIpaHelper.audioName);

/** The same, given as ARPAbet codes. */
export const pronounceSyllableCMU = createPlayer(cmuIpaHelper.mapCMU);
