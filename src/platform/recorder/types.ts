interface RecordingProgress {
  seconds: number;
  /** From 0, silence, to 1. */
  loudness: number;
}

export interface RecordingOptions {
  /** PCM WAV with one channel, in place of what the device likes best. */
  isWav?: boolean;
  /** Comes ten times a second. */
  onProgress?(progress: RecordingProgress): void;
}

export interface Recording {
  /** Resolves when the file is complete. */
  stop(): Promise<void>;
  /** Ends it without a file. */
  cancel(): Promise<void>;
}

/** Records speech with the device's microphone. */
export interface Recorder {
  /** Asks the learner if they have not been asked yet. */
  requestPermission(): Promise<boolean>;
  /** Where a refused permission can be given; browsers have no such page to open. */
  openSettings(): Promise<void>;
  /** Replaces the file at `path` once it is stopped. Rejects without a microphone, or without leave to use it. */
  start(path: string, options?: RecordingOptions): Promise<Recording>;
}
