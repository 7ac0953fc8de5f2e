export type RecognitionProblem =
  /** The learner has not allowed it. */
  | "refused"
  /** The device knows no way, or not this language. */
  | "unavailable"
  /** The device has none. */
  | "noMicrophone"
  /** The service in the cloud gave no answer that can be used. */
  | "serviceFailed"
  /** It needs the network. */
  | "offline"
  /** By a call, another app or the system: trying again may help. */
  | "interrupted";

export class RecognitionFailure extends Error {
  constructor(
    readonly problem: RecognitionProblem,
    message: string = problem,
  ) {
    super(message);
  }
}

const problems: Readonly<Record<string, RecognitionProblem>> = {
  "not-allowed": "refused",
  "service-not-allowed": "unavailable",
  "language-not-supported": "unavailable",
  "audio-capture": "noMicrophone",
  network: "offline",
};

/** What the recognisers of browsers and phones alike report as an error code. */
export const toRecognitionFailure = (code: string, message?: string): RecognitionFailure =>
  new RecognitionFailure(problems[code] ?? "interrupted", message || code);

/** Silence is an answer, not a failure. */
export const isSilence = (code: string): boolean => code === "no-speech" || code === "speech-timeout";
