/**
 * A user is either active or disabled; the names are the values.
 */
export enum UserStatus {
  ACTIVE = "ACTIVE",
  DISABLED = "DISABLED",
}
