/**
 * A single API scope, whose value equals its member name.
 */
export enum ApiScope {
  SYNC = "SYNC",
}
