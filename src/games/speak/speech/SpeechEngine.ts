import { observable, runInAction } from "mobx";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import {
  type Listening,
  RecognitionFailure,
  type RecognitionProblem,
  speechRecognition,
} from "@/platform/speechRecognition";
import { maxTimeSpeech, STATUS } from "../../framework/speakingConstants";
import { recordOnly } from "./recordOnly";

interface SpeechEngineOptions {
  /** Of what will be said. */
  getLanguageCode(): string;
  /** Goes on after a pause until the learner stops it: for free speech. */
  isContinuous?: boolean;
  /** Records also where nothing can be understood. */
  recordsAnyway?: boolean;
  /** Where the recording stays; by default the next one replaces it. */
  recordTo?: string;
  /** The microphone is about to open: whatever makes a sound has to stop. */
  onSpeechStart?(): void;
  /** Something was understood. The engine shows that it is busy until this resolves. */
  onSpeechResults(text: string): void | Promise<void>;
  /** The learner has not allowed the microphone. */
  onRefused?(): void;
}

/**
 * Listens to the learner, for `SpeechVisualizer` to show. Leave it with `clear`.
 * Only one engine has the microphone: the one that started last.
 */
export class SpeechEngine {
  @observable accessor status: (typeof STATUS)[keyof typeof STATUS] = STATUS.ready;
  /** What was understood so far. */
  @observable accessor text = "";
  /** From 0 to 1. */
  @observable accessor loudness = 0;
  /** Why the last try has come to nothing. "silence": no word was understood. */
  @observable accessor problem: RecognitionProblem | "silence" | undefined;
  @observable accessor hasRecording = false;

  /** Of the recording, if there is one. */
  readonly path: string;
  private attempt = new AbortController();
  private listening: Listening | undefined;
  private playback = new AbortController();

  constructor(private readonly options: SpeechEngineOptions) {
    this.path = options.recordTo ?? "cache/speech/last";
  }

  /** The microphone button: starts, and takes what was said so far as all. */
  readonly press = (): void => {
    if (this.status === STATUS.recording) this.stop();
    else if (this.status === STATUS.ready || this.status === STATUS.completed) void this.start();
  };

  readonly start = async (): Promise<void> => {
    this.clear();
    const { attempt, options } = this;
    const { signal } = attempt;
    const isOver = () => signal.aborted;
    this.update({ status: STATUS.listening });
    let limit: ReturnType<typeof setTimeout> | undefined;
    try {
      const canUnderstand = speechRecognition.isAvailable();
      if (!canUnderstand && !options.recordsAnyway) throw new RecognitionFailure("unavailable");
      if (!(await speechRecognition.requestPermission())) throw new RecognitionFailure("refused");
      // Not every device keeps what it hears: the last recording must not pass for this one.
      await files.delete(this.path);
      if (isOver()) return;
      options.onSpeechStart?.();
      const onLoudness = (loudness: number) => this.update({ loudness });
      this.listening = canUnderstand
        ? speechRecognition.listen(options.getLanguageCode(), {
            isContinuous: options.isContinuous,
            recordTo: this.path,
            signal,
            onText: (text) => this.update({ text }),
            onLoudness,
          })
        : recordOnly(this.path, { signal, onLoudness });
      this.update({ status: STATUS.recording });
      limit = setTimeout(this.stop, maxTimeSpeech * 1000);
      const { text } = await this.listening.heard.finally(() => this.findRecording(signal));
      if (isOver()) return;
      if (!text) {
        this.update({ status: STATUS.ready, loudness: 0, problem: "silence" });
        return;
      }
      this.update({ status: STATUS.loading, text, loudness: 0 });
      await options.onSpeechResults(text);
      if (!isOver()) this.update({ status: STATUS.completed });
    } catch (error) {
      if (!isOver()) this.fail(error);
    } finally {
      clearTimeout(limit);
    }
  };

  readonly stop = (): void => {
    this.listening?.stop();
    this.listening = undefined;
    if (this.status === STATUS.recording) this.update({ status: STATUS.loading });
  };

  /** Ready for another try. What is being said is not heard any more. */
  readonly clear = (): void => {
    this.attempt.abort();
    this.attempt = new AbortController();
    this.listening = undefined;
    this.stopPlayAgainSound();
    this.update({ status: STATUS.ready, text: "", loudness: 0, problem: undefined, hasRecording: false });
  };

  /** Plays what the learner has said. Resolves at its end. */
  readonly playAgain = async (): Promise<void> => {
    this.stopPlayAgainSound();
    this.playback = new AbortController();
    const { signal } = this.playback;
    try {
      await sound.play(await files.getUri(this.path), { signal });
    } catch (error) {
      reportFailure(error, "Playing the learner's recording");
    }
  };

  readonly stopPlayAgainSound = (): void => this.playback.abort();

  private async findRecording(signal: AbortSignal): Promise<void> {
    const hasRecording = await files.exists(this.path);
    if (!signal.aborted) this.update({ hasRecording });
  }

  private fail(error: unknown): void {
    const isKnown = error instanceof RecognitionFailure;
    if (!isKnown) reportFailure(error, "Speech recognition");
    const problem = isKnown ? error.problem : "interrupted";
    this.update({ status: STATUS.ready, loudness: 0, problem });
    if (problem === "refused") this.options.onRefused?.();
  }

  private update(
    values: Partial<Pick<this, "status" | "text" | "loudness" | "problem" | "hasRecording">>,
  ): void {
    runInAction(() => Object.assign(this, values));
  }
}
