import { File, FileMode, Paths } from "expo-file-system";
import { Platform } from "react-native";
import type { SoundSource } from "./types";

const HEAD_LENGTH = 12;

/** How the files of each format begin. */
const FORMATS = [
  { ending: ".wav", head: /^RIFF.{4}WAVE/s },
  { ending: ".m4a", head: /^.{4}ftyp/s },
  { ending: ".mp3", head: /^ID3/ },
];

let copies = 0;

async function readEnding(file: File): Promise<string | undefined> {
  const handle = file.open(FileMode.ReadOnly);
  try {
    const start = String.fromCharCode(...(await handle.readBytes(HEAD_LENGTH)));
    return FORMATS.find(({ head }) => head.test(start))?.ending;
  } finally {
    handle.close();
  }
}

/**
 * iOS tells the format of a file on the device by its ending alone. The learner's recordings have none, and those that
 * come back from the library end in ".mp3" whatever they are, so such a file is played from a copy that is named
 * after what it holds. Call `dispose` when it has been played.
 */
export async function nameByFormat(source: SoundSource): Promise<{ source: SoundSource; dispose?(): void }> {
  if (Platform.OS !== "ios" || typeof source !== "string" || !source.startsWith("file:")) return { source };
  const file = new File(source);
  const ending = await readEnding(file);
  if (!ending || source.toLowerCase().endsWith(ending)) return { source };
  copies += 1;
  const copy = new File(Paths.cache, `playing-${copies}${ending}`);
  await file.copy(copy, { overwrite: true });
  return {
    source: copy.uri,
    dispose() {
      if (copy.exists) copy.delete();
    },
  };
}
