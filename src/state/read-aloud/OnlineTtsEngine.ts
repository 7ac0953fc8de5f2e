import { networkError } from "@/core/request/networkError";
import { sound } from "@/platform/sound";
import { speech } from "@/platform/speech";
import { buildWebSpeechUrl } from "../speech/buildWebSpeechUrl";
import { cacheAudioFile } from "../speech/cacheAudioFile";
import { NativeTtsEngine } from "./NativeTtsEngine";
import type { SpeakEngine, SpokenChunk } from "./SpeakEngine";

/** What a letter takes at the usual pace, in milliseconds. */
const LETTER = 65;

/** Recordings do not tell where they are: the mark follows at the pace at which people speak. */
function followWords(chunk: SpokenChunk, rate: number, onWord: (wordNumber: number) => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const next = (place: number) => {
    const number = chunk.indexArr[place];
    const word = chunk.wordArr[place];
    if (number === undefined || word === undefined) return;
    onWord(number);
    timer = setTimeout(next, ((word.length + 1) * LETTER) / rate, place + 1);
  };
  next(0);
  return () => clearTimeout(timer);
}

/** The automatic voice: the device's choice, or the speech service where the device has none for the language. */
export class OnlineTtsEngine implements SpeakEngine {
  private readonly native = new NativeTtsEngine();
  private canSpeak: Promise<boolean> | undefined;

  speak: SpeakEngine["speak"] = async (chunk, options, signal, onWord) => {
    const { lang, rate, isConnected } = options;
    if (await this.hasVoice(lang)) return this.native.speak(chunk, options, signal, onWord);
    if (isConnected === false) throw networkError();
    const source = await cacheAudioFile(buildWebSpeechUrl(chunk.sentence, lang));
    if (signal.aborted) return;
    let stopFollowing: (() => void) | undefined;
    const onStart = () => {
      stopFollowing ??= followWords(chunk, rate, onWord);
    };
    await sound.play(source, { rate, signal, onStart }).finally(() => stopFollowing?.());
  };

  prepare: SpeakEngine["prepare"] = async ({ sentence }, { lang, isConnected }) => {
    if (isConnected === false || (await this.hasVoice(lang))) return;
    // Whoever speaks it asks again, and reports what fails.
    await cacheAudioFile(buildWebSpeechUrl(sentence, lang)).catch(() => {});
  };

  /** Some browsers take a second to say that they have none: too long before every sentence. */
  private hasVoice(lang: string): Promise<boolean> {
    this.canSpeak ??= speech.canSpeak(lang);
    return this.canSpeak;
  }
}
