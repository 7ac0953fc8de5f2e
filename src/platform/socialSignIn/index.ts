import type { SocialSignIn } from "./types";

export type { SocialProvider } from "./types";

/** This build is registered with no provider, so none is offered. */
export const socialSignIn: SocialSignIn = {
  getProviders: async () => [],
  signIn: async () => undefined,
  signOut: async () => {},
};
