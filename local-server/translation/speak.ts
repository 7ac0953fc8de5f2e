import { resolve } from "node:path";

const VOICES = new Map([
  ["en", "en-us"],
  ["vi", "vi"],
  ["zh", "cmn"],
]);
const WORDS_PER_MINUTE = 150;

/** What is used of the package, which brings no types. */
interface Synthesiser {
  get_samplerate(): number;
  set_voice(name: string): void;
  set_rate(wordsPerMinute: number): void;
  /** Has handed over all samples when it returns. */
  synthesize(markup: string, onSamples: (samples: Int16Array) => void): void;
}

async function loadSynthesiser(): Promise<Synthesiser> {
  // Node's own loader, also in tests: Jest's cannot read this package.
  const load = process.getBuiltinModule("node:module").createRequire(resolve("package.json"));
  const { eSpeakNGWorker } = await load("@echogarden/espeak-ng-emscripten").default();
  return new eSpeakNGWorker();
}

/** Its voices take 24 MB, so it is loaded for the first word. */
let loading: Promise<Synthesiser> | undefined;

/** A WAV file of one channel with 16 bits a sample. */
function createWave(samples: Buffer, sampleRate: number): Buffer {
  const header = Buffer.alloc(44);
  header.write("RIFF", 0);
  header.writeUInt32LE(header.length - 8 + samples.length, 4);
  header.write("WAVEfmt ", 8);
  header.writeUInt32LE(16, 16); // length of the format
  header.writeUInt16LE(1, 20); // uncompressed
  header.writeUInt16LE(1, 22); // channels
  header.writeUInt32LE(sampleRate, 24);
  header.writeUInt32LE(sampleRate * 2, 28); // bytes a second
  header.writeUInt16LE(2, 32); // bytes a sample
  header.writeUInt16LE(16, 34); // bits a sample
  header.write("data", 36);
  header.writeUInt32LE(samples.length, 40);
  return Buffer.concat([header, samples]);
}

/** A recording of the text; nothing when there is no voice for the language. */
export async function speak(text: string, languageCode: string): Promise<Buffer | undefined> {
  const voice = VOICES.get(languageCode.toLowerCase().split("-")[0] ?? "");
  if (!voice) return undefined;
  loading ??= loadSynthesiser();
  const synthesiser = await loading;
  synthesiser.set_voice(voice);
  synthesiser.set_rate(WORDS_PER_MINUTE);
  const chunks: Buffer[] = [];
  const markup = text.replaceAll("&", "&amp;").replaceAll("<", "&lt;");
  synthesiser.synthesize(markup, (samples) => {
    chunks.push(Buffer.from(samples.buffer, samples.byteOffset, samples.byteLength));
  });
  return createWave(Buffer.concat(chunks), synthesiser.get_samplerate());
}
