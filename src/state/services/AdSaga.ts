/*
 * Asks for the learner's consent, then loads and shows interstitial ads that respect it. Set-up
 * waits for the app to start, stores the consent and the location, announces both and only then
 * initializes the ads. Loading and showing read those two stored values, and pass the loaded ad
 * from one to the other through a field. A request to show an ad may bring up the consent form
 * instead, in which case the ad has to be requested again.
 */
import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Env } from "@/core/config/env";
import { Platform } from "@/core/config/Platform";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { errorConverter } from "@/core/request/ErrorConverter";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import { inOrder, serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { assertExists } from "@/core/utils/assertExists";
import { reportFailure } from "@/core/utils/reportFailure";
import type { AdConsent, Ads, InterstitialAd } from "@/platform/ads";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.AD__GET_CONSENT_STATUS_SUCCEEDED]: { consentStatus: ConsentStatus };
    [ActionType.AD__CONSENT_STATUS_CHANGED]: { consentStatus: ConsentStatus };
    [ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED]: { isInEeaOrUnknown: boolean };
    /** Whatever the ad screen was opened with: handed on, and read by nobody. */
    [ActionType.AD__SHOW_AD]: { actionPro?: unknown };
  }
}

const STATUS: Record<AdConsent, ConsentStatus> = {
  unknown: ConsentStatus.UNKNOWN,
  nonPersonalized: ConsentStatus.NON_PERSONALIZED,
  personalized: ConsentStatus.PERSONALIZED,
};
const KEYWORDS = ["english", "language", "education"];

export class AdSaga extends PublicSaga {
  private consent: AdConsent = "unknown";
  /** Until the consent service answers, nothing may rest on the learner being elsewhere. */
  private isInEeaOrUnknown = true;
  /**
   * Held from a successful load until the next attempt to show it.
   */
  private ad?: InterstitialAd;

  constructor(private readonly ads: Ads) {
    super();
  }

  run(env: Env) {
    const adUnitId = Platform.isAndroid ? env.ANDROID_AD_UNIT_ID : env.IOS_AD_UNIT_ID;
    return [
      background("setting up ads", () => this.setUp(env)),
      inOrder(
        serve({ request: ActionType.AD__LOAD_AD }, async () => {
          // A missing ad unit fails the load request here, not the start of the app. Personalized
          // ads need either that consent, or no known choice together with a location known to be
          // outside the EEA: "unknown" with false gives false, "unknown" with true gives true.
          this.ad = await this.ads.loadInterstitialAd(assertExists(adUnitId, "No ad unit is set."), {
            keywords: KEYWORDS,
            requestNonPersonalizedAdsOnly:
              this.consent === "nonPersonalized" || (this.consent === "unknown" && this.isInEeaOrUnknown),
          });
        }),
        serve({ request: ActionType.AD__SHOW_AD }, async (_, answer) => {
          try {
            // The form takes the place of the ad for this one request. A loaded ad stays in its
            // field for the next request, and if the form's answer is again "unknown" in the EEA,
            // the next request brings up the form once more.
            if (this.consent === "unknown" && this.isInEeaOrUnknown) {
              this.consent = await this.ads.showConsentForm(env.PRIVACY_POLICY_URL);
              return answer.instead(ActionType.AD__CONSENT_STATUS_CHANGED, this.getStatus());
            }
            const { ad } = this;
            // Cleared before showing, so an ad that was shown or has failed is not used a second
            // time. With none loaded, the request goes straight to the closed answer.
            this.ad = undefined;
            await ad?.show();
          } catch (failure) {
            reportFailure(failure, "Showing an ad");
          }
          // The screen around the ad waits for this, and would otherwise stay.
          return answer.instead(ActionType.AD__AD_CLOSED);
        }),
      ),
    ];
  }

  private getStatus() {
    return { consentStatus: STATUS[this.consent] };
  }

  private *setUp(env: Env): SagaIterator<void> {
    yield take(ActionType.APP__INITIALIZE_SUCCEEDED);
    yield* announce(ActionType.AD__SET_UP_SUCCEEDED, ActionType.AD__SET_UP_FAILED, async () => {
      await this.pretendPlace(env);
      const info = await this.ads.requestConsentInfo();
      // Both values are set only after the answer has arrived, so a failed request leaves the
      // cautious starting values in place.
      this.consent = info.consent;
      this.isInEeaOrUnknown = info.isRequestLocationInEeaOrUnknown;
    });
    const { isInEeaOrUnknown } = this;
    // Reached after a failed set-up too, since announce keeps the error to itself; consent and
    // location are then announced with their starting values.
    yield put(createAction(ActionType.AD__GET_CONSENT_STATUS_SUCCEEDED, this.getStatus()));
    yield put(createAction(ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED, { isInEeaOrUnknown }));
    yield* announce(ActionType.AD__INITIALIZE_SUCCEEDED, ActionType.AD__INITIALIZE_FAILED, () =>
      this.ads.initialize({
        maxAdContentRating: "PG",
        tagForChildDirectedTreatment: true,
        tagForUnderAgeOfConsent: true,
      }),
    );
  }

  private async pretendPlace(env: Env): Promise<void> {
    const deviceId = Platform.isAndroid
      ? env.ANDROID_CONSENT_FORM_DEBUG_DEVICE_ID
      : env.IOS_CONSENT_FORM_DEBUG_DEVICE_ID;
    const geography = env.CONSENT_FORM_DEBUG_GEOGRAPHY;
    // The place is pretended only outside production and with both the device and the geography
    // set. It has to happen before the consent request, whose answer it is meant to influence.
    if (process.env.NODE_ENV === "production" || !deviceId || !geography) return;
    await this.ads.setDebugGeography(deviceId, geography);
  }
}

/**
 * Runs the work and publishes one of the two outcomes. A failure becomes an action with its error
 * code and goes no further, so the caller continues with its next step.
 */
function* announce(
  succeeded: ActionType.AD__SET_UP_SUCCEEDED | ActionType.AD__INITIALIZE_SUCCEEDED,
  failed: ActionType.AD__SET_UP_FAILED | ActionType.AD__INITIALIZE_FAILED,
  work: () => Promise<void>,
): SagaIterator<void> {
  try {
    yield* wait(work());
    yield put(createAction(succeeded));
  } catch (error) {
    yield put(createAction(failed, { errorCode: errorConverter.getErrorCode(error), error }));
  }
}
