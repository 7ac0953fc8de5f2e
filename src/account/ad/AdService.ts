/*
 * Fetches ads over HTTP and keeps the consent answer in the device's storage. Loading an ad merges
 * the settings given at initialization with the request, fetches the content and loads the views
 * side by side, and returns an object whose show method draws the ad. Failures leave
 * loadInterstitialAd as error texts, not as Error objects. Consent is read and saved here, while
 * the form itself is drawn by the lazily loaded views.
 */
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { isRefused } from "@/core/request/getStatus";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { AdReplyResolver } from "@/validation/serviceRecords";
import type { AdRequestSettings, Ads } from "./Ads";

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

/**
 * The answers that count as given; another stored value is read as unknown.
 */
const ANSWERS = [ConsentStatus.PERSONALIZED, ConsentStatus.NON_PERSONALIZED];
const NO_CONTENT = 204;

/**
 * Refusal is tested first. Of the remaining failures, an HttpError without a status, such as a
 * lost connection, becomes a network error, and everything else, such as a view module that fails
 * to load, an internal error.
 */
function toErrorText(failure: unknown): string {
  if (isRefused(failure)) return "ERROR_CODE_INVALID_REQUEST";
  const isUnanswered = failure instanceof HttpError && failure.kind !== "status";
  return isUnanswered ? "ERROR_CODE_NETWORK_ERROR" : "ERROR_CODE_INTERNAL_ERROR";
}

/** Asks one address for ads, and tells it nothing about the learner. The consent belongs to the device. */
export class AdService implements Ads {
  /**
   * Undefined until initialize has run; spreading undefined adds nothing, so an earlier request
   * goes out without these settings.
   */
  private settings?: AdRequestSettings;
  /** The service has no way to tell where the device is. */
  private isInEeaOrUnknown = true;

  constructor(
    private readonly url: string,
    /** Loaded with the first ad or form, which most runs never show. */
    private readonly loadViews: () => Promise<AdViews>,
  ) {}

  async initialize(settings: AdRequestSettings): Promise<void> {
    this.settings = settings;
  }

  readonly loadInterstitialAd: Ads["loadInterstitialAd"] = async (adUnitId, { keywords, ...request }) => {
    // Keywords travel as one parameter: ["food", "travel"] becomes "food,travel". The rest of the
    // request is spread last and would win over a setting of the same name.
    const params = { adUnitId, keywords: keywords.join(","), ...this.settings, ...request };
    // Waiting for the views here means that show can draw at once, and that a failure to load them
    // is reported before the ad counts as ready.
    const [ad, views] = await Promise.all([this.fetchAd(params), this.loadViews()]).catch((failure) =>
      Promise.reject(toErrorText(failure)),
    );
    // This rejection stands after the catch above; inside it, toErrorText would turn it into an
    // internal error.
    return ad ? { show: () => views.showAd(ad) } : Promise.reject("ERROR_CODE_NO_FILL");
  };

  async requestConsentInfoUpdate() {
    // Nothing stored, or something unexpected, gives UNKNOWN, so the value from storage is not
    // trusted to be a ConsentStatus.
    const stored = await KeyValueStorage.getObject(KeyStorage.AD_CONSENT);
    return {
      consentStatus: ANSWERS.find((answer) => answer === stored) ?? ConsentStatus.UNKNOWN,
      isRequestLocationInEeaOrUnknown: this.isInEeaOrUnknown,
    };
  }

  /**
   * Returns the answer without storing it; that takes a separate call to setConsentStatus.
   */
  async showGoogleConsentForm(privacyPolicyUrl: string): Promise<ConsentStatus> {
    return (await this.loadViews()).showConsentForm(privacyPolicyUrl);
  }

  setConsentStatus(consentStatus: ConsentStatus): Promise<void> {
    return KeyValueStorage.saveObj(KeyStorage.AD_CONSENT, consentStatus);
  }

  /**
   * Held in memory, so a new service starts as "in the EEA or unknown" again. The device ID is not
   * used.
   */
  async setDebugGeography(_deviceId: string, geography: "EEA" | "NOT_EEA"): Promise<void> {
    this.isInEeaOrUnknown = geography === "EEA";
  }

  private async fetchAd(params: Record<string, unknown>): Promise<AdContent | null | undefined> {
    const { status, data } = await httpClient.request({ method: "get", url: this.url, params });
    // Status 204 has no body to resolve, so it is answered before the resolver runs. Undefined and
    // a null ad both end as "no fill" in loadInterstitialAd.
    return status === NO_CONTENT ? undefined : new AdReplyResolver().resolve(data, true).ad;
  }
}
