/*
 * Keeps the ad store in step with what happens to the ad service, the consent and the lessons.
 * Each entry of the table writes its result straight into the observable store. Reviewed terms add
 * up until `AD__CLEAR_AD` resets the count and the loaded ad, while setup, location and consent
 * stay.
 */
import type { PayloadOf } from "../actions/ActionPayloads";
import { ActionType } from "../actions/ActionType";
import { ErrorCode } from "../enums/ErrorCode";
import type { ObservableAdStore } from "./ObservableAdStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

/**
 * What the two save requests have in common, so that one handler serves both.
 */
interface SavedReviews {
  vocabularyList: { readonly size: number };
  recordLessonResult: boolean;
}

export class AdStoreReducer extends StoreReducer {
  constructor(private readonly adStore: ObservableAdStore) {
    super();
  }

  /**
   * Must stand above `handlers`: fields are initialised in order, and the table reads this
   * function while it is being built.
   */
  private readonly setConsent = ({ consentStatus }: PayloadOf<ActionType.AD__CONSENT_STATUS_CHANGED>) => {
    this.adStore.consentStatus = consentStatus;
  };

  /**
   * A saved lesson of 12 terms adds 12, or nothing when its result is not to be recorded.
   */
  private readonly addNumberOfTermsReviewed = ({ vocabularyList, recordLessonResult }: SavedReviews) => {
    // A single grade, and a corrected one, are saved with all the terms of their lesson too.
    if (recordLessonResult) this.adStore.numberOfTermsReviewed += vocabularyList.size;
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
    // Being initialised already arrives as a failure but means that the service is ready; any
    // other code leaves it unready.
    [ActionType.AD__INITIALIZE_FAILED]: ({ errorCode }) => {
      this.adStore.isInitialized = errorCode === ErrorCode.AD__ALREADY_INITIALIZED;
    },
    [ActionType.AD__GET_CONSENT_STATUS_SUCCEEDED]: this.setConsent,
    // Only a changed consent drops the loaded ad; the answer to a mere query, handled above, keeps
    // it.
    [ActionType.AD__CONSENT_STATUS_CHANGED]: (answer) => {
      this.setConsent(answer);
      // It was chosen under the earlier answer.
      this.adStore.isAdLoaded = false;
    },
    [ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED]: (answer) => {
      this.adStore.requestLocation = answer.isInEeaOrUnknown;
    },
    [ActionType.SPACED_REPETITION__SAVE_RESULT]: this.addNumberOfTermsReviewed,
    [ActionType.WRITING__SAVE_RESULT]: this.addNumberOfTermsReviewed,
    [ActionType.AD__LOAD_AD_SUCCEEDED]: () => {
      this.adStore.isAdLoaded = true;
    },
    // Starts the count for the next ad from 0.
    [ActionType.AD__CLEAR_AD]: () => this.adStore.reset(),
  };
}
