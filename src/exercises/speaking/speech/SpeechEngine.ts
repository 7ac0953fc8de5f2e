import { observable, runInAction } from "mobx";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { recorder } from "@/platform/recorder";
import { sound } from "@/platform/sound";
import {
  RecognitionFailure,
  type RecognitionProblem,
  speechRecognition,
} from "@/platform/speech-recognition";
import type { Assessment, RecognisedSpeech, SpeechService } from "@/platform/speech-service";
import { getSpeechService } from "@/state/speech/getSpeechService";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { maxTimeSpeech, STATUS } from "../speakingConstants";

interface RecordingControls {
  onLoudness(loudness: number): void;
  /** Aborting drops the recording. */
  signal: AbortSignal;
  isWav?: boolean;
}

/** `recorded` resolves when the file is complete. */
function recordUntilStopped(path: string, { onLoudness, signal, isWav }: RecordingControls) {
  let stop = () => {};
  const isStopped = new Promise<void>((resolve) => {
    stop = resolve;
    signal.addEventListener("abort", () => resolve());
  });
  const record = async () => {
    const recording = await recorder.start(path, {
      isWav,
      onProgress: ({ loudness }) => onLoudness(loudness),
    });
    await isStopped;
    await recording[signal.aborted ? "cancel" : "stop"]();
    if (signal.aborted) throw new RecognitionFailure("interrupted");
  };
  return { recorded: record(), stop };
}

interface Listening {
  heard: Promise<RecognisedSpeech>;
  stop(): void;
}

export interface SpeechEngineOptions {
  /** Of what will be said. */
  getLanguageCode(): string;
  /** What is to be said. A recogniser in the cloud then assesses the pronunciation too. */
  getExpectedText?(): string;
  /** Milliseconds after which the recording ends, where no recogniser waits for the learner's first pause. */
  getDuration?(): number;
  /** Goes on after a pause until the learner stops it: for free speech. */
  isContinuous?: boolean;
  /** Records also where nothing can be understood. */
  recordsAnyway?: boolean;
  /** Where the device can either record or understand, it records. */
  needsRecording?: boolean;
  /** Where the recording stays; by default the next one replaces it. */
  recordTo?: string;
  /** The microphone is about to open: whatever makes a sound has to stop. */
  onSpeechStart?(): void;
  /** Something was understood. The engine shows that it is busy until this resolves. */
  onSpeechResults(
    text: string,
    alternatives: readonly string[],
    timeOut: boolean,
    assessment: Assessment | undefined,
  ): void | Promise<void>;
  /** Nothing can be understood here, but there is a recording to compare by ear. */
  onOnlyRecorded?(): void;
  /** The learner has not allowed the microphone. */
  onRefused?(): void;
}

/**
 * Listens to the learner, for `SpeechVisualizer` to show. Leave it with `dispose`.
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
  /** The seconds that the recording has lasted. */
  @observable accessor currentTime = 0;

  /** Of the recording, if there is one. */
  readonly path: string;
  private attempt = new AbortController();
  private listening: Listening | undefined;
  private startedAt = 0;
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
      const service = getSpeechService();
      const canUnderstand =
        service !== undefined ||
        (speechRecognition.isAvailable(options.getLanguageCode()) &&
          (!options.needsRecording || speechRecognition.canRecordMeanwhile()));
      if (!canUnderstand && !options.recordsAnyway) throw new RecognitionFailure("unavailable");
      if (!(await (service ? recorder : speechRecognition).requestPermission()))
        throw new RecognitionFailure("refused");
      // Not every device keeps what it hears: the last recording must not pass for this one.
      await files.delete(this.path);
      if (isOver()) return;
      options.onSpeechStart?.();
      this.listening = service || !canUnderstand ? this.record(service, signal) : this.listen(signal);
      this.startedAt = Date.now();
      this.update({ status: STATUS.recording });
      let timeOut = false;
      const duration = ((service || options.isContinuous) && options.getDuration?.()) || maxTimeSpeech * 1000;
      limit = setTimeout(() => {
        timeOut = this.status === STATUS.recording;
        this.stop();
      }, duration);
      const { text, alternatives, assessment } = await this.listening.heard.finally(() =>
        this.endRecording(signal),
      );
      if (isOver()) return;
      if (!text) {
        this.update({ status: STATUS.ready, loudness: 0, problem: "silence" });
        return;
      }
      this.update({ status: STATUS.loading, text, loudness: 0 });
      await options.onSpeechResults(text, alternatives, timeOut, assessment);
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
    this.takeTime();
    if (this.status === STATUS.recording) this.update({ status: STATUS.loading });
  };

  /** Ready for another try. What is being said is not heard any more. */
  readonly clear = (): void => {
    this.attempt.abort();
    this.attempt = new AbortController();
    this.listening = undefined;
    this.stopPlayAgainSound();
    this.update({
      status: STATUS.ready,
      text: "",
      loudness: 0,
      problem: undefined,
      hasRecording: false,
      currentTime: 0,
    });
  };

  /** The learner's voice does not stay on the device. */
  readonly dispose = (): void => {
    this.clear();
    files.delete(this.path).catch((failure) => reportFailure(failure, "Deleting a recording"));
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

  private listen(signal: AbortSignal): Listening {
    const { getLanguageCode, isContinuous } = this.options;
    return speechRecognition.listen(getLanguageCode(), {
      isContinuous,
      recordTo: this.path,
      signal,
      onText: (text) => this.update({ text }),
      onLoudness: this.onLoudness,
    });
  }

  /** The whole recording goes to the service. Without one, learners can still compare by ear. */
  private record(service: SpeechService | undefined, signal: AbortSignal): Listening {
    const { path, options, onLoudness } = this;
    const request = {
      recording: path,
      languageCode: options.getLanguageCode(),
      expectedText: options.getExpectedText?.(),
    };
    const { recorded, stop } = recordUntilStopped(path, { signal, onLoudness, isWav: service !== undefined });
    const heard = recorded.then(() => {
      if (!service) throw new RecognitionFailure("unavailable");
      return service.recognise(request);
    });
    return { heard, stop };
  }

  private readonly onLoudness = (loudness: number): void => {
    this.takeTime();
    this.update({ loudness });
  };

  private takeTime(): void {
    if (this.status === STATUS.recording) this.update({ currentTime: (Date.now() - this.startedAt) / 1000 });
  }

  private async endRecording(signal: AbortSignal): Promise<void> {
    if (!signal.aborted) this.takeTime();
    const hasRecording = await files.exists(this.path);
    if (!signal.aborted) this.update({ hasRecording });
  }

  private fail(error: unknown): void {
    const isKnown = error instanceof RecognitionFailure;
    if (!isKnown) reportFailure(error, "Speech recognition");
    const problem = isKnown ? error.problem : "interrupted";
    this.update({ status: STATUS.ready, loudness: 0, problem });
    if (problem === "offline") soundEffects.playNoConnectSpeakGame();
    if (problem === "unavailable" && this.hasRecording) this.options.onOnlyRecorded?.();
    if (problem === "refused") this.options.onRefused?.();
  }

  private update(
    values: Partial<Pick<this, "status" | "text" | "loudness" | "problem" | "hasRecording" | "currentTime">>,
  ): void {
    runInAction(() => Object.assign(this, values));
  }
}
