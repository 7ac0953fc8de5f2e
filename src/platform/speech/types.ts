export interface Voice {
  /** Stays the same as long as the voice is installed. */
  id: string;
  name: string;
  /** As "en" or "en-US". */
  languageCode: string;
}

export interface SpeechOptions {
  /** The id of a voice. One that is gone, or that speaks another language, gives way to the device's choice. */
  voice?: string;
  /** 1 is the voice's own pace. */
  rate?: number;
  /** Aborting stops the voice. */
  signal?: AbortSignal;
  onStart?(): void;
  /** The word that is being said: where it begins in the text, and how long it is. Not every voice tells. */
  onWord?(index: number, length: number): void;
}

/** The device's own voice. */
export interface Speech {
  /** The voices that speak the language. */
  getVoices(languageCode: string): Promise<readonly Voice[]>;
  /** Whether the device has a voice for the language. */
  canSpeak(languageCode: string): Promise<boolean>;
  /**
   * Resolves when the text has been said, or was stopped; fails when the voice doesn't start within a few seconds.
   * A new text takes the place of the one being said.
   */
  speak(text: string, languageCode: string, options?: SpeechOptions): Promise<void>;
  stop(): Promise<void>;
}
