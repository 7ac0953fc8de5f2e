import { computed, observable } from "mobx";
import { ConsentStatus } from "../enums/ConsentStatus";
import { ObservableStore } from "./ObservableStore";

export class ObservableAdStore extends ObservableStore {
  @observable accessor isSetUp = false;
  @observable accessor isInitialized = false;
  @observable accessor consentStatus = ConsentStatus.UNKNOWN;
  /** The consent service's answer: in the European Economic Area, or unknown. Undefined until it comes. */
  @observable accessor requestLocation: boolean | undefined;
  @observable accessor isAdLoaded = false;
  /** Since the last ad. */
  @observable accessor numberOfTermsReviewed = 0;

  /** Nothing may be collected on the ground of an answer that has not come. */
  @computed get isRequestLocationInEeaOrUnknown(): boolean {
    return this.requestLocation ?? true;
  }

  @computed get isAdConsentRequired(): boolean {
    return this.consentStatus === ConsentStatus.UNKNOWN && this.requestLocation === true;
  }

  /** The ad service, the place and the consent belong to the device. */
  override reset(): void {
    this.isAdLoaded = false;
    this.numberOfTermsReviewed = 0;
  }
}
