/*
 * Keeps the ad store in step with the outcomes of ad set-up, initialization, consent and loading,
 * and counts the terms in saved exercise results. The base class looks up the handler by action
 * type and calls it with the payload; an action without an entry changes nothing. The two shared
 * handlers stand above the table because fields are initialized in order and the table reads them
 * while it is built.
 */
import type { PayloadOf } from "../actions/ActionPayloads";
import { ActionType } from "../actions/ActionType";
import { ErrorCode } from "../enums/ErrorCode";
import type { ObservableAdStore } from "./ObservableAdStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class AdStoreReducer extends StoreReducer {
  constructor(private readonly adStore: ObservableAdStore) {
    super();
  }

  private readonly setConsent = ({ consentStatus }: PayloadOf<ActionType.AD__CONSENT_STATUS_CHANGED>) => {
    this.adStore.consentStatus = consentStatus;
  };

  private readonly countTerms = ({ vocabularyList }: { vocabularyList: { readonly size: number } }) => {
    // Adds to the running total: with a total of 3, a list of 5 entries makes 8. The same result
    // dispatched twice is counted twice.
    this.adStore.numberOfTermsReviewed += vocabularyList.size;
  };

  protected override readonly handlers: Handlers = {
    [ActionType.AD__SET_UP_SUCCEEDED]: () => {
      this.adStore.isSetUp = true;
    },
    [ActionType.AD__SET_UP_FAILED]: () => {
      this.adStore.isSetUp = false;
    },
    [ActionType.AD__INITIALIZE_SUCCEEDED]: () => {
      this.adStore.isInitialized = true;
    },
    [ActionType.AD__INITIALIZE_FAILED]: ({ errorCode }) => {
      // A failure that only says the ads were initialized before counts as success; any other code
      // sets the flag to false, even if it was true.
      this.adStore.isInitialized = errorCode === ErrorCode.AD__ALREADY_INITIALIZED;
    },
    [ActionType.AD__GET_CONSENT_STATUS_SUCCEEDED]: this.setConsent,
    [ActionType.AD__CONSENT_STATUS_CHANGED]: this.setConsent,
    [ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED]: (answer) => {
      this.adStore.requestLocation = answer.isInEeaOrUnknown;
    },
    [ActionType.SPACED_REPETITION__SAVE_RESULT]: this.countTerms,
    [ActionType.WRITING__SAVE_RESULT]: this.countTerms,
    [ActionType.AD__LOAD_AD_SUCCEEDED]: () => {
      this.adStore.isAdLoaded = true;
    },
    [ActionType.AD__CLEAR_AD]: () => this.adStore.reset(),
  };
}
