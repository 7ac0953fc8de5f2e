/**
 * Gives each way of logging in its lower-case text value.
 */
export enum LoginProviderEnum {
  JWT = "jwt",
  FACEBOOK = "facebook",
  GOOGLE = "google",
  APPLE = "apple",
}
