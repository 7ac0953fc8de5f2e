/** All that is left of a request to the course service that failed. */
export interface FailureMarker {
  error: true;
}

/** No answer is a failure too. */
export const isFailureMarker = (answer: unknown): answer is FailureMarker | null | undefined =>
  !answer || Boolean((answer as Partial<FailureMarker>).error);
