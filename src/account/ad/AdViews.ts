import type { ConsentStatus } from "@/core/enums/ConsentStatus";

export interface AdContent {
  title: string;
  text: string;
  image: string;
}

/** What the ad service draws. Both resolve once the learner has closed it. */
export interface AdViews {
  showAd(ad: AdContent): Promise<void>;
  showConsentForm(privacyPolicyUrl: string): Promise<ConsentStatus>;
}
