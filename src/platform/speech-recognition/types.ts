export interface HeardSpeech {
  /** Empty when nothing was understood. */
  text: string;
  /** What it may have been as well. */
  alternatives: readonly string[];
}

export interface ListeningOptions {
  /** Goes on after a pause, until `stop`. Otherwise the first pause ends it. */
  isContinuous?: boolean;
  /** Also keeps the recording in this file, where the device can. */
  recordTo?: string;
  /** What has been understood so far. */
  onText?(text: string): void;
  /** From 0, silence, to 1. */
  onLoudness?(loudness: number): void;
  /** Aborting ends it as interrupted. */
  signal?: AbortSignal;
}

interface Listening {
  /** Rejects with a `RecognitionFailure`. */
  heard: Promise<HeardSpeech>;
  /** Takes what was said so far as all. */
  stop(): void;
}

/** Turns speech into text with what the phone or the browser has for that. */
export interface SpeechRecognition {
  /** Whether this language can be understood, as far as the device tells. */
  isAvailable(languageCode: string): boolean;
  /** Whether `recordTo` is obeyed: on some devices only one can have the microphone. */
  canRecordMeanwhile(): boolean;
  /** Asks the learner if they have not been asked yet. */
  requestPermission(): Promise<boolean>;
  /** One at a time: a new one interrupts the one before. */
  listen(languageCode: string, options?: ListeningOptions): Listening;
}
