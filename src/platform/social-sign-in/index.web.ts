import type { SocialSignIn } from "./types";

export type { SocialProvider } from "./types";

/** In a browser people sign in by e-mail or as guests. */
export const socialSignIn: SocialSignIn = {
  getProviders: async () => [],
  signIn: async (provider) => {
    throw new Error(`This build cannot sign in with ${provider}.`);
  },
  signOut: async () => {},
};
