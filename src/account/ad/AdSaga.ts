/*
 * Loads and shows full-screen ads on request and keeps the learner's consent to them. The set-up
 * waits for the app, reads the consent status and place, announces both and then initializes the
 * ads. A load keeps one ad in memory; a request to show consumes it, or opens the consent form
 * instead while consent is still needed. Loading, showing and asking share the consent status and
 * that ad, so a change of consent also discards what was loaded before. Outcomes go to a short log
 * on the device.
 */
import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Env } from "@/core/config/env";
import { Platform } from "@/core/config/Platform";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { KeyStorage } from "@/core/names/KeyStorage";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { Answer } from "@/core/saga/Answer";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { CodedError } from "@/core/utils/CodedError";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Ads, InterstitialAdAdapter } from "./Ads";

interface AdEvent {
  event: "loaded" | "failed" | "closed";
  errorCode?: string;
}

const MAX_EVENTS = 20;

/** What happened to the last ads, kept on the device for whoever looks into a complaint. */
class LogAd {
  /**
   * Events not yet written to storage.
   */
  private readonly logArr: (AdEvent & { date: string })[] = [];
  /**
   * A save reads the stored list, extends it and writes it back; two that overlapped could
   * overwrite each other's events.
   */
  private readonly inTurn = createTurns();

  /**
   * The date is taken here, so an event that is saved later still carries the time it happened.
   */
  logEvent(record: AdEvent): void {
    this.logArr.push({ ...record, date: new Date().toISOString() });
  }

  /** Nobody has to wait for it. Events stay pending while the saved ones cannot be read. */
  saveEvent(): Promise<void> {
    return this.inTurn(async () => {
      const saved = await KeyValueStorage.getObject(KeyStorage.KEY_LOG_AD);
      // Pending events are taken out after the read has succeeded; had it failed, they would still
      // be there for the next save. With 19 saved and 2 pending the list has 21, and the slice
      // below drops the oldest.
      const events = [...(Array.isArray(saved) ? saved : []), ...this.logArr.splice(0)];
      await KeyValueStorage.saveObj(KeyStorage.KEY_LOG_AD, events.slice(-MAX_EVENTS));
    }).catch((failure) => reportFailure(failure, "The log of ads"));
  }
}

/**
 * Merges the payload types into the shared interface, so that createAction and the handlers of
 * these actions are checked against them.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.AD__GET_CONSENT_STATUS_SUCCEEDED]: { consentStatus: ConsentStatus };
    [ActionType.AD__CONSENT_STATUS_CHANGED]: { consentStatus: ConsentStatus };
    [ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED]: { isInEeaOrUnknown: boolean };
    /** Whatever the ad screen was opened with: handed on, and read by nobody. */
    [ActionType.AD__SHOW_AD]: { actionPro?: unknown };
    [ActionType.AD__AD_CLOSED]: { wasShown: boolean };
  }
}

const KEYWORDS = ["english", "language", "education"];
/** For what stays until the learner closes it. */
const UNHURRIED = { policy: "parallel", timeLimit: 24 * 60 * 60_000 } as const;

export class AdSaga extends PublicSaga {
  private consentStatus = ConsentStatus.UNKNOWN;
  /** Until the consent service answers, nothing may rest on the learner being elsewhere. */
  private isInEeaOrUnknown = true;
  /**
   * Filled by load, emptied by show and by each round of the consent form.
   */
  private ad?: InterstitialAdAdapter;
  private readonly log = new LogAd();

  constructor(
    private readonly ads: Ads,
    private readonly adUnitId: string,
  ) {
    super();
  }

  /**
   * Requests may come in before the set-up is done. They then meet unknown consent and a place
   * that counts as EEA, so a request to show an ad opens the form.
   */
  run(env: Env) {
    return [
      background("setting up ads", () => this.setUp(env)),
      serve({ request: ActionType.AD__LOAD_AD }, () => this.load()),
      serve({ request: ActionType.AD__SHOW_AD, ...UNHURRIED }, (_, answer) =>
        this.needsConsent ? this.askForConsent(env, answer) : this.show(answer),
      ),
      serve({ request: ActionType.AD__SHOW_GOOGLE_CONSENT_FORM, ...UNHURRIED }, (_, answer) =>
        this.askForConsent(env, answer),
      ),
    ];
  }

  /**
   * Unknown consent matters only in the EEA or an unknown place; any answer, yes or no, ends the
   * need.
   */
  private get needsConsent(): boolean {
    return this.consentStatus === ConsentStatus.UNKNOWN && this.isInEeaOrUnknown;
  }

  private async load(): Promise<void> {
    // Remembered before the wait, to be compared with the status once the ad has arrived.
    const { consentStatus } = this;
    try {
      const ad = await this.ads.loadInterstitialAd(this.adUnitId, {
        keywords: KEYWORDS,
        requestNonPersonalizedAdsOnly: consentStatus === ConsentStatus.NON_PERSONALIZED || this.needsConsent,
      });
      // The learner has changed their answer on the way.
      if (consentStatus !== this.consentStatus) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
      this.ad = ad;
      // Logged but not saved here: it is written along with the next closed or failed event.
      this.log.logEvent({ event: "loaded" });
    } catch (failure) {
      this.logFailure(failure);
      // Thrown again after logging, so the one who asked for the load learns of the failure as
      // well.
      throw failure;
    }
  }

  /** Answers whatever happens: the screen around the ad waits for it, and would otherwise stay. */
  private async show(answer: Answer) {
    const { ad } = this;
    // Given up before the wait, so a second request during the showing finds no ad and the same
    // one cannot be shown twice.
    this.ad = undefined;
    let wasShown = false;
    try {
      if (ad) {
        await ad.show();
        // Reached only when show resolves; an ad that breaks leaves it false, as does having no
        // ad.
        wasShown = true;
        this.log.logEvent({ event: "closed" });
        void this.log.saveEvent();
      }
    } catch (failure) {
      reportFailure(failure, "Showing an ad");
      this.logFailure(failure);
    }
    return answer.instead(ActionType.AD__AD_CLOSED, { wasShown });
  }

  /** A form that is closed without an answer leaves the status as it was. */
  private async askForConsent(env: Env, answer: Answer) {
    try {
      const chosen = await this.ads.showGoogleConsentForm(env.PRIVACY_POLICY_URL);
      if (chosen !== ConsentStatus.UNKNOWN) {
        // Set before the saving, so the choice holds for this run even if it cannot be stored.
        this.consentStatus = chosen;
        await this.ads.setConsentStatus(chosen);
      }
    } catch (failure) {
      reportFailure(failure, "Asking for consent to ads");
    }
    // Dropped after a failed or unanswered form too, so the next ad needs a new load. A load still
    // under way is caught by the comparison in load.
    this.ad = undefined;
    return answer.instead(ActionType.AD__CONSENT_STATUS_CHANGED, this.getStatus());
  }

  private logFailure(failure: unknown): void {
    this.log.logEvent({ event: "failed", errorCode: errorConverter.getErrorCode(failure) });
    void this.log.saveEvent();
  }

  private getStatus() {
    return { consentStatus: this.consentStatus };
  }

  private *setUp(env: Env): SagaIterator<void> {
    yield take(ActionType.APP__INITIALIZE_SUCCEEDED);
    // A failure is announced and not thrown, so the steps below still run, with the cautious
    // initial values if the consent could not be read.
    yield* announce(ActionType.AD__SET_UP_SUCCEEDED, ActionType.AD__SET_UP_FAILED, async () => {
      // Must come before the request for consent info, whose answer about the place it is meant to
      // influence.
      await this.pretendPlace(env);
      const info = await this.ads.requestConsentInfoUpdate();
      this.consentStatus = info.consentStatus;
      this.isInEeaOrUnknown = info.isRequestLocationInEeaOrUnknown;
    });
    const { isInEeaOrUnknown } = this;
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
    // Needs a device id for the platform and a geography, and does nothing in a production build.
    if (process.env.NODE_ENV === "production" || !deviceId || !geography) return;
    await this.ads.setDebugGeography(deviceId, geography);
  }
}

/**
 * Runs the work and puts one of two actions for its outcome. Errors end here as the failed action
 * with code and cause, so the calling saga goes on.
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
