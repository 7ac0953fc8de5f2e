import { ONLINE_VOICE } from "../settings/VoiceDelegate";
import { NativeTtsEngine } from "./NativeTtsEngine";
import { OnlineTtsEngine } from "./OnlineTtsEngine";
import type { ReadingOptions, SpeakEngine, SpokenChunk } from "./SpeakEngine";

const createSpeakEngine = (voiceName: string): SpeakEngine =>
  voiceName === ONLINE_VOICE ? new OnlineTtsEngine() : new NativeTtsEngine(voiceName);

/** A word of the reader's word list: where it begins in the text. */
export interface ReadWord {
  index: number;
  word: string;
}

const DEFAULTS: ReadingOptions = { lang: "en", rate: 1 };

/** Reads texts aloud, chunk by chunk. All readers share `speakingController`: only one of them is ever heard. */
export class SpeakingController {
  private chunks: readonly SpokenChunk[] = [];
  private position = 0;
  private options = DEFAULTS;
  private engine: SpeakEngine | undefined;
  private running: AbortController | undefined;

  /** Chooses the voice, by the name that the settings have for it. Call it before `speak`. */
  init(voiceName: string, lang = DEFAULTS.lang): void {
    this.silence();
    this.position = 0;
    this.options = { ...DEFAULTS, lang };
    this.engine = createSpeakEngine(voiceName);
  }

  /** Begins with the chunk that holds the word at this offset. */
  speak(
    words: readonly ReadWord[],
    startOffset: number,
    options: Partial<ReadingOptions>,
    chunks: readonly SpokenChunk[],
  ): void {
    const word = Math.max(
      words.findIndex(({ index }) => index === startOffset),
      0,
    );
    this.setOptions(options);
    this.chunks = chunks;
    this.position = Math.max(
      chunks.findLastIndex(({ indexArr }) => indexArr.includes(word)),
      0,
    );
    this.play();
  }

  /** They hold from the next chunk on. */
  setOptions(options: Partial<ReadingOptions>): void {
    this.options = { ...this.options, ...options };
  }

  /** Speaks the current chunk from its start, and goes on from there. */
  play(): void {
    this.silence();
    const { engine, options } = this;
    const chunk = this.chunks[this.position];
    if (!chunk) {
      this.stop();
      options.onEnd?.(true);
      return;
    }
    if (!engine) return;
    const running = new AbortController();
    const { signal } = running;
    const whileHeard =
      <Values extends unknown[]>(work: (...values: Values) => void) =>
      (...values: Values) => {
        if (!signal.aborted) work(...values);
      };
    this.running = running;
    engine
      .speak(
        chunk,
        options,
        signal,
        whileHeard((number) => options.onWordIndex?.(number)),
      )
      .then(
        whileHeard(() => {
          this.position++;
          this.play();
        }),
        whileHeard((failure) => {
          options.onError?.(failure);
          this.stop();
        }),
      );
    const next = this.chunks[this.position + 1];
    if (next) engine.prepare?.(next, options);
  }

  /** `resume` starts the chunk again: not every voice can stop in the middle of one. */
  pause(): void {
    this.silence();
  }

  resume(): void {
    this.play();
  }

  /** @param isQuiet the reader has already forgotten about it: `onEnd` is not called */
  stop(isQuiet = false): void {
    this.silence();
    this.position = 0;
    if (!isQuiet) this.options.onEnd?.(false);
  }

  private silence(): void {
    this.running?.abort();
    this.running = undefined;
  }
}

export const speakingController = new SpeakingController();
