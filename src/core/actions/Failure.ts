/** What every `_FAILED` action carries. */
export interface Failure {
  errorCode?: string;
  error?: unknown;
}
