/** How far a locally changed value has come on its way to the server. */
export enum FieldState {
  SYNCED = "SYNCED",
  TO_BE_SYNCED = "TO_BE_SYNCED",
  /** Taken into an upload that the server has not acknowledged. */
  SYNCING = "SYNCING",
}
