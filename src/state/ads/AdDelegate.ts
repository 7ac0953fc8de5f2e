import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";

interface Screen {
  eventBus: EventBus;
  rootStore: Pick<RootStores, "adStore" | "userStore" | "remoteConfigStore" | "networkStore">;
}

/** Knows when an ad is due, and asks for it. */
export class AdDelegate {
  constructor(private readonly screen: Screen) {}

  get shouldShowAdOrGoogleConsentForm(): boolean {
    const { isAdLoaded, isAdConsentRequired } = this.screen.rootStore.adStore;
    return this.isTimeForAd(0) && (isAdLoaded || isAdConsentRequired);
  }

  /** @param comingTerms those of the lesson that is running */
  shouldLoadAd(comingTerms: number): boolean {
    const { isAdLoaded, isAdConsentRequired } = this.screen.rootStore.adStore;
    return this.isTimeForAd(comingTerms) && !isAdLoaded && !isAdConsentRequired;
  }

  loadAd(): void {
    this.screen.eventBus.publish(createAction(ActionType.AD__LOAD_AD));
  }

  /** The ad saga asks for consent instead, where that is still needed. */
  showAdOrGoogleConsentForm(actionPro: unknown): void {
    this.screen.eventBus.publish(createAction(ActionType.AD__SHOW_AD, { actionPro }));
  }

  /** Also for a learner who has answered, and wants to change that. */
  readonly showGoogleConsentForm = (): void =>
    this.screen.eventBus.publish(createAction(ActionType.AD__SHOW_GOOGLE_CONSENT_FORM));

  /** Terms are counted anew from here. */
  clearAd(): void {
    this.screen.eventBus.publish(createAction(ActionType.AD__CLEAR_AD));
  }

  private isTimeForAd(comingTerms: number): boolean {
    const { adStore, userStore, remoteConfigStore, networkStore } = this.screen.rootStore;
    const { isEnabled = false, termsBetweenAds = Infinity } = remoteConfigStore.remoteConfig?.ad ?? {};
    return (
      isEnabled &&
      adStore.isInitialized &&
      Boolean(userStore.currentUser) &&
      networkStore.isConnected !== false &&
      adStore.numberOfTermsReviewed + comingTerms >= termsBetweenAds
    );
  }
}
