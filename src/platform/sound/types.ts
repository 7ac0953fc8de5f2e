/** The address of a recording, on the device or elsewhere, or one that is packed with the app. */
export type SoundSource = string | number;

export interface PlayOptions {
  /** From 0 to 1. */
  volume?: number;
  /** 1 is the recording's own pace; its pitch stays. */
  rate?: number;
  /** Where it begins, in seconds. */
  from?: number;
  /** Aborting stops the recording. */
  signal?: AbortSignal;
  onStart?(): void;
}

export interface Sound {
  /** Resolves when the recording has ended, or was stopped; rejects when it cannot be played. */
  play(source: SoundSource, options?: PlayOptions): Promise<void>;
}
