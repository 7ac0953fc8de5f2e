export enum PronunciationErrorType {
  MISPRONUNCIATION = "Mispronunciation",
  OMISSIONS = "Omissions",
  INSERTION = "Insertion",
  NONE = "None",
}

/** How well each word that was heard was said. */
export interface Assessment {
  Words: readonly {
    Word: string;
    /** The score is from 0 to 100. */
    PronunciationAssessment: { AccuracyScore: number; ErrorType: PronunciationErrorType };
  }[];
}

export interface SpeechRequest {
  /** The path of a PCM WAV file with one channel. */
  recording: string;
  languageCode: string;
  /** What was to be said. Only with it the pronunciation is assessed. */
  expectedText?: string;
}

export interface RecognisedSpeech {
  /** Empty when nothing was understood. */
  text: string;
  alternatives: readonly string[];
  assessment?: Assessment;
}

/** A recogniser in the cloud, which can also judge pronunciation. */
export interface SpeechService {
  /** Rejects with a `RecognitionFailure`. */
  recognise(request: SpeechRequest): Promise<RecognisedSpeech>;
}
