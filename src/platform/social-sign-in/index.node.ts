/*
 * Signs in from a map of tokens: a provider is offered once `setToken` has given it one, until it
 * is signed out; without a token, signing in gives undefined.
 */
import type { SocialProvider, SocialSignIn } from "./types";

export type { SocialProvider } from "./types";

const tokens = new Map<SocialProvider, string>();

export const socialSignIn = {
  getProviders: async () => [...tokens.keys()],
  signIn: async (provider) => tokens.get(provider),
  async signOut(provider) {
    tokens.delete(provider as SocialProvider);
  },
  setToken: (provider: SocialProvider, token: string) => tokens.set(provider, token),
} satisfies SocialSignIn & { setToken(provider: SocialProvider, token: string): unknown };
