export type SocialProvider = "google" | "facebook" | "apple";

/** Signing in with an account of somebody else, through that provider's own page or dialog. */
export interface SocialSignIn {
  /** Those that this build is registered with and this device offers. */
  getProviders(): Promise<SocialProvider[]>;
  /** The token that proves to our server who signed in; nothing when the learner turned back. */
  signIn(provider: SocialProvider): Promise<string | undefined>;
  /** The provider's next sign-in asks anew for the account. Other names are no error. */
  signOut(provider: string | undefined): Promise<void>;
}
