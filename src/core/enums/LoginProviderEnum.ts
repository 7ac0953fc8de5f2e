/**
 * Ways to sign in, as lower-case values; JWT is a token.
 */
export enum LoginProviderEnum {
  JWT = "jwt",
  FAEBOOK = "facebook",
  GOOGLE = "google",
  APPLE = "apple",
}
