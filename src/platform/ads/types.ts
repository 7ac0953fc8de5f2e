export type AdConsent = "unknown" | "nonPersonalized" | "personalized";

export interface InterstitialAd {
  /** Resolves when the learner has closed the ad. */
  show(): Promise<void>;
}

/** A service for advertisements, with its own way of asking for consent. */
export interface Ads {
  initialize(settings: {
    maxAdContentRating: "PG";
    tagForChildDirectedTreatment: boolean;
    tagForUnderAgeOfConsent: boolean;
  }): Promise<void>;
  /** Resolves when the ad is ready to be shown. */
  loadInterstitialAd(
    adUnitId: string,
    request: { keywords: readonly string[]; requestNonPersonalizedAdsOnly: boolean },
  ): Promise<InterstitialAd>;
  requestConsentInfo(): Promise<{ consent: AdConsent; isRequestLocationInEeaOrUnknown: boolean }>;
  showConsentForm(privacyPolicyUrl: string): Promise<AdConsent>;
  /** Makes the consent service take a test device for one of that place. */
  setDebugGeography(deviceId: string, geography: "EEA" | "NOT_EEA"): Promise<void>;
}
