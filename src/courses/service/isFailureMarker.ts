import type { FailureMarker } from "./FailureMarker";

/** No answer is a failure too. */
export const isFailureMarker = (answer: unknown): answer is FailureMarker | null | undefined =>
  !answer || Boolean((answer as Partial<FailureMarker>).error);
