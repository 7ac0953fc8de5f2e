/*
 * Drives the ad saga through a test core with mocked ads, from set-up through loading to showing.
 * A shared helper finishes the whole set-up first, so each test begins with the mocked consent and
 * location already stored. The tests then check which kind of ad is requested, and that a request
 * to show an ad gets an answer even when the ad fails.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { on } from "@/core/events/on";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { AdConsent, Ads } from "@/platform/ads";
import { AdSaga } from "./AdSaga";

async function start(consent: AdConsent, isRequestLocationInEeaOrUnknown: boolean) {
  const show = jest.fn(async () => {});
  const ads = {
    initialize: jest.fn(async () => {}),
    loadInterstitialAd: jest.fn(async () => ({ show })),
    requestConsentInfo: jest.fn(async () => ({ consent, isRequestLocationInEeaOrUnknown })),
    showConsentForm: jest.fn(async (): Promise<AdConsent> => "personalized"),
    setDebugGeography: jest.fn(async () => {}),
  } satisfies Ads;
  const core = createTestCore(
    { publicSagas: [() => new AdSaga(ads)] },
    { env: { IOS_AD_UNIT_ID: "unit", PRIVACY_POLICY_URL: "https://example.com/privacy" } },
  );
  // The subscription must exist before the start is published, or the success could pass unheard
  // and the wait would never end.
  const ready = new Promise((resolve) => {
    core.bus.subscribe(on(ActionType.AD__INITIALIZE_SUCCEEDED, resolve));
  });
  core.bus.publish(createAction(ActionType.APP__INITIALIZE_SUCCEEDED));
  await ready;
  const ask = (type: ActionType, answer: ActionType) =>
    new Promise((resolve) => core.bus.pubsub(createAction(type), on(answer, resolve)));
  return { ads, show, ask, load: () => core.request(createAction(ActionType.AD__LOAD_AD)) };
}

// Without a choice the location decides: unknown gives true inside the EEA and false outside it. A
// choice once made outweighs the location.
test.each([
  ["unknown", true, true],
  ["unknown", false, false],
  ["nonPersonalized", false, true],
  ["personalized", true, false],
] as const)(
  "consent %s, in the EEA or unknown %s: impersonal ads only %s",
  async (consent, isInEea, expected) => {
    const { ads, load } = await start(consent, isInEea);
    await load();
    expect(ads.loadInterstitialAd).toHaveBeenCalledWith("unit", {
      keywords: ["english", "language", "education"],
      requestNonPersonalizedAdsOnly: expected,
    });
  },
);

test("consent is asked for before the first ad, and a broken ad still closes its screen", async () => {
  setFailureReporter(() => {});
  const { show, ask, load } = await start("unknown", true);
  await load();
  expect(await ask(ActionType.AD__SHOW_AD, ActionType.AD__CONSENT_STATUS_CHANGED)).toEqual({
    consentStatus: ConsentStatus.PERSONALIZED,
  });
  expect(show).not.toHaveBeenCalled();
  // The form has answered "personalized" by now, so this second request reaches the ad itself,
  // whose single failure must still end in the closed answer.
  show.mockRejectedValueOnce(new Error("broken"));
  await ask(ActionType.AD__SHOW_AD, ActionType.AD__AD_CLOSED);
  expect(show).toHaveBeenCalledTimes(1);
});
