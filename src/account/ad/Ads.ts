import type { ConsentStatus } from "@/core/enums/ConsentStatus";

export interface AdRequestSettings {
  maxAdContentRating: "PG";
  tagForChildDirectedTreatment: boolean;
  tagForUnderAgeOfConsent: boolean;
}

export interface InterstitialAdAdapter {
  /** Resolves when the learner has closed the ad. */
  show(): Promise<void>;
}

/** A service for advertisements, with its own way of asking for consent. */
export interface Ads {
  initialize(settings: AdRequestSettings): Promise<void>;
  /** Resolves when the ad is ready to be shown. Rejects with one of the texts that `AdmobErrorConverter` knows. */
  loadInterstitialAd(
    adUnitId: string,
    request: { keywords: readonly string[]; requestNonPersonalizedAdsOnly: boolean },
  ): Promise<InterstitialAdAdapter>;
  requestConsentInfoUpdate(): Promise<{
    consentStatus: ConsentStatus;
    isRequestLocationInEeaOrUnknown: boolean;
  }>;
  /** Unknown when the form is closed without an answer. */
  showGoogleConsentForm(privacyPolicyUrl: string): Promise<ConsentStatus>;
  setConsentStatus(consentStatus: ConsentStatus): Promise<void>;
  /** Makes the consent service take a test device for one of that place. */
  setDebugGeography(deviceId: string, geography: "EEA" | "NOT_EEA"): Promise<void>;
}
