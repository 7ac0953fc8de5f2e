/*
 * Drives AdSaga together with the real AdService, replacing just the network and the native views.
 * start makes one run of the app: it stores an earlier consent if given, starts the core, lets the
 * set-up finish and returns functions that send a request and wait for its answer. Consent and the
 * log live in KeyValueStorage, so a second start within a test acts as the next run on the same
 * device.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { on } from "@/core/events/on";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { AdSaga } from "./AdSaga";
import { AdService } from "./AdService";

const { UNKNOWN, PERSONALIZED, NON_PERSONALIZED } = ConsentStatus;
const ad = { title: "On the road", text: "A course.", image: "https://ads.example/train.jpg" };
const getLog = () => KeyValueStorage.getObject<{ event: string }[]>(KeyStorage.KEY_LOG_AD);

// Storage outlasts a single test, so a consent or log left by one would change the outcome of the
// next.
beforeEach(async () => {
  await KeyValueStorage.delete(KeyStorage.AD_CONSENT);
  await KeyValueStorage.delete(KeyStorage.KEY_LOG_AD);
});

/** One run of the app. */
async function start(consent?: ConsentStatus, geography?: "EEA" | "NOT_EEA") {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ ad }));
  // The form answers yes unless a test queues another answer for one call.
  const views = { showAd: jest.fn(async () => {}), showConsentForm: jest.fn(async () => PERSONALIZED) };
  const ads = new AdService("https://ads.example/one", async () => views);
  // Stored before the core starts, because the set-up reads the consent status once the app is
  // initialized.
  if (consent) await ads.setConsentStatus(consent);
  // The pretended place takes effect only with both a geography and a device id; without a
  // geography the saga skips that step.
  const core = createTestCore(
    { publicSagas: [() => new AdSaga(ads, "unit")] },
    { env: { CONSENT_FORM_DEBUG_GEOGRAPHY: geography, IOS_CONSENT_FORM_DEBUG_DEVICE_ID: "phone" } },
  );
  core.bus.publish(createAction(ActionType.APP__INITIALIZE_SUCCEEDED));
  // Without this wait a request could meet the initial values, unknown consent and a place that
  // counts as EEA, instead of those the set-up reads.
  await whenIdle();
  // Showing an ad can end in either of two actions, a closed ad or a changed consent, so the
  // caller names the one it waits for.
  const ask = (type: ActionType, answer: ActionType) =>
    new Promise((resolve) => core.bus.pubsub(createAction(type), on(answer, resolve)));
  return {
    fetch,
    views,
    load: () => core.ask(ActionType.AD__LOAD_AD),
    showAd: () => ask(ActionType.AD__SHOW_AD, ActionType.AD__AD_CLOSED),
    showForm: (type = ActionType.AD__SHOW_AD) => ask(type, ActionType.AD__CONSENT_STATUS_CHANGED),
  };
}

// Unknown consent limits the ads only where consent is needed, hence true without a place and
// false for NOT_EEA. A stored no limits them anywhere, and a yes lifts the limit in the EEA too.
test.each([
  [UNKNOWN, undefined, true],
  [UNKNOWN, "NOT_EEA", false],
  [NON_PERSONALIZED, "NOT_EEA", true],
  [PERSONALIZED, "EEA", false],
] as const)(
  "consent %s in %s: impersonal ads only %s, and nothing else is told",
  async (consent, place, only) => {
    const { fetch, load } = await start(consent, place);
    await load();
    // Compares the whole query, so a parameter that is added to the request fails the test.
    expect(Object.fromEntries(new URL(String(fetch.mock.calls[0]?.[0])).searchParams)).toEqual({
      adUnitId: "unit",
      keywords: "english,language,education",
      maxAdContentRating: "PG",
      tagForChildDirectedTreatment: "true",
      tagForUnderAgeOfConsent: "true",
      requestNonPersonalizedAdsOnly: String(only),
    });
  },
);

// Both an empty ad and a 204 count as no fill. An ad whose image is a file URL is refused although
// the response itself succeeded.
test.each([
  [ErrorCode.AD__NO_FILL, async () => Response.json({ ad: null })],
  [ErrorCode.AD__NO_FILL, async () => new Response(null, { status: 204 })],
  [ErrorCode.AD__NETWORK_ERROR, () => Promise.reject(new Error("no network"))],
  [ErrorCode.AD__INVALID_REQUEST, async () => new Response("", { status: 400 })],
  [ErrorCode.AD__INTERNAL_ERROR, async () => new Response("", { status: 502 })],
  [ErrorCode.AD__INTERNAL_ERROR, async () => Response.json({ ad: { ...ad, image: "file:///secret" } })],
])("a failed load is answered and logged as %s", async (errorCode, reply) => {
  const { fetch, load } = await start(PERSONALIZED);
  fetch.mockImplementation(reply);
  expect(await load()).toMatchObject({ errorCode });
  // The saga answers without waiting for the log to be written, so the log is read after things
  // have settled.
  await whenIdle();
  expect(await getLog()).toEqual([{ event: "failed", errorCode, date: expect.any(String) }]);
});

test("consent is asked for until it is answered, outlives the run, and can be taken back", async () => {
  const first = await start();
  // UNKNOWN stands for a form closed without an answer, after which the next request for an ad
  // must bring the form again.
  first.views.showConsentForm.mockResolvedValueOnce(UNKNOWN);
  expect(await first.showForm()).toEqual({ consentStatus: UNKNOWN });
  expect(await first.showForm()).toEqual({ consentStatus: PERSONALIZED });

  const { views, load, showAd, showForm } = await start();
  views.showConsentForm.mockResolvedValueOnce(UNKNOWN).mockResolvedValueOnce(NON_PERSONALIZED);
  // Closing the form leaves the yes of the earlier run in force.
  expect(await showForm(ActionType.AD__SHOW_GOOGLE_CONSENT_FORM)).toEqual({ consentStatus: PERSONALIZED });
  await load();
  expect(await showForm(ActionType.AD__SHOW_GOOGLE_CONSENT_FORM)).toEqual({
    consentStatus: NON_PERSONALIZED,
  });
  // The ad that was chosen under the yes is not shown after the no.
  expect(await showAd()).toEqual({ wasShown: false });
});

test("an ad counts as shown once, a broken one never, and the log keeps its last 20 events", async () => {
  // The broken ad below is reported as a failure on purpose, so the reporter is silenced.
  setFailureReporter(() => {});
  await KeyValueStorage.saveObj(KeyStorage.KEY_LOG_AD, Array(19).fill({ event: "earlier" }));
  const { views, load, showAd } = await start(PERSONALIZED);
  await load();
  // The second call finds nothing to show, because an ad is given up as soon as its showing
  // begins.
  expect([await showAd(), await showAd()]).toEqual([{ wasShown: true }, { wasShown: false }]);
  await load();
  views.showAd.mockRejectedValueOnce(new Error("broken"));
  expect(await showAd()).toEqual({ wasShown: false });
  await whenIdle();
  // 19 earlier events and 4 new ones make 23; the oldest 3 go, which leaves 16 earlier ones.
  expect((await getLog())?.map(({ event }) => event)).toEqual([
    ...Array(16).fill("earlier"),
    ...["loaded", "closed", "loaded", "failed"],
  ]);
});
