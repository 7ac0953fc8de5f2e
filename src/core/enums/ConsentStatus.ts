/**
 * Consent as numbers: UNKNOWN is 0, so it counts as false.
 */
export enum ConsentStatus {
  UNKNOWN = 0,
  NON_PERSONALIZED = 1,
  PERSONALIZED = 2,
}
