/** All that is left of a request to the course service that failed. */
export interface FailureMarker {
  error: true;
}
