import type { Ads } from "./types";

export type { AdConsent, Ads, InterstitialAd } from "./types";

/** This build has no such service, so it shows no ads. */
export const ads: Ads | undefined = undefined;
