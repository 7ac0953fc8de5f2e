/*
 * Runs the delegate, its saga and the analytics client against a mocked fetch, and reads from the
 * request bodies what has left the device. Each test wires everything before anybody signs in,
 * then moves through sign-in, the download of the account and changes of the choice. The checks in
 * between tell events that were sent from those that were held back or dropped.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { AnalyticsClient } from "@/core/analytics/AnalyticsClient";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { Observer } from "@/core/observer/Observer";
import { ObservableAdStore } from "@/core/store/ObservableAdStore";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { DataSharingSaga } from "../services/DataSharingSaga";
import type { UserSettingRow } from "../user/ObservableUser";
import { ObservableUserStore } from "../user/ObservableUserStore";
import { DataSharingDelegate } from "./DataSharingDelegate";

/**
 * An empty list means that there is no choice, which is not the same as a row with false: without
 * a choice the location decides, while false refuses anywhere.
 */
const toRows = (dataValue?: boolean) =>
  (dataValue === undefined
    ? []
    : [{ dataName: UserExtraDataName.GLOBAL_DATA_SHARING, dataValue }]) as UserSettingRow[];

function start(needsConsent: boolean | undefined) {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response());
  const analytics = new AnalyticsClient({ url: "https://collect.example/batch", writeKey: "key" });
  const crashReports = { setCollectionEnabled: jest.fn(), endSession() {} };
  const { bus } = createTestCore({ publicSagas: [() => new DataSharingSaga(analytics, crashReports)] });
  const [userStore, adStore] = [new ObservableUserStore(), new ObservableAdStore()];
  // Undefined is a location that is not known yet; the third row of the table below expects it to
  // count like true.
  adStore.requestLocation = needsConsent;
  new DataSharingDelegate(bus, new Observer(), { userStore, adStore }, [
    analytics,
    crashReports,
  ]).autoToggleDataSharing();
  return {
    analytics,
    crashReports,
    userStore,
    signIn: (userId: string, choice?: boolean) =>
      userStore.setUser({ userId, email: "a@b.c", username: "a", extraData: toRows(choice) }),
    download(choice?: boolean) {
      // The rows go in before the event, because the event makes the delegate take the account as
      // known. The other way round, a choice of false where no consent is needed would count as a
      // yes for a moment.
      userStore.existingCurrentUser.update({ extraData: toRows(choice) });
      bus.publish(createAction(ActionType.USER__DOWNLOAD_USER_SUCCEEDED));
    },
    /** All that has left the device so far. */
    async getSent(): Promise<string[]> {
      // Idle first, so that the delegate has finished its request and told the collectors; only
      // then can a flush show what they let through.
      await whenIdle();
      await analytics.flush();
      return fetch.mock.calls.flatMap(([, init]) =>
        JSON.parse(String(init?.body)).batch.map(({ event, type }: Record<string, string>) => event ?? type),
      );
    },
  };
}

// The choice decides where there is one, else the need for consent: undefined with false gives a
// yes, but false with false stays a no.
test.each([
  { choice: true, needsConsent: true, isShared: true },
  { choice: undefined, needsConsent: true, isShared: false },
  { choice: undefined, needsConsent: undefined, isShared: false },
  { choice: undefined, needsConsent: false, isShared: true },
  { choice: false, needsConsent: false, isShared: false },
])("on a new device, choice $choice and consent needed $needsConsent: $isShared", async (row) => {
  const { analytics, crashReports, signIn, download, getSent } = start(row.needsConsent);
  analytics.track("open");
  expect(await getSent()).toEqual([]);
  signIn("ann");
  analytics.identify("ann");
  // Signing in brought no choice, so even where no consent is needed the events wait for the
  // download.
  expect(await getSent()).toEqual([]);
  download(row.choice);
  expect(await getSent()).toEqual(row.isShared ? ["open", "identify"] : []);
  expect(RemoteLogger.crashlyticsEnabled).toBe(row.isShared);
  // How often it was told does not matter, but a single other value on the way, such as a yes
  // before the no, would fail here.
  expect(new Set(crashReports.setCollectionEnabled.mock.calls.flat())).toEqual(new Set([row.isShared]));
});

test("a yes is neither that of the next learner, nor one for what came before it or after a no", async () => {
  const { analytics, userStore, signIn, download, getSent } = start(true);
  signIn("ann", true);
  await whenIdle();
  analytics.track("Ann's");
  userStore.setUser(null);
  // Checked without waiting: the logger goes off in the reaction itself, before any request.
  expect(RemoteLogger.crashlyticsEnabled).toBe(false);
  signIn("bob");
  analytics.track("not asked yet");
  download();
  analytics.track("still not asked");
  expect(await getSent()).toEqual(["Ann's"]);
  download(true);
  // Where consent is needed, Bob's download without a choice counted as a no and dropped his
  // earlier events, so his yes finds nothing to send.
  expect(await getSent()).toEqual(["Ann's"]);
  analytics.track("not sent yet");
  download(false);
  analytics.track("refused");
  expect(await getSent()).toEqual(["Ann's"]);
});

test("the next learner's yes does not send what a learner left who never answered", async () => {
  const { analytics, userStore, signIn, getSent } = start(true);
  signIn("ann");
  analytics.identify("ann");
  // Ann's answer was undefined all along, so her leaving does not change it and the toggle does
  // not run. Only the reaction to the user id, which ends the session, can drop her event before
  // Bob's yes.
  userStore.setUser(null);
  signIn("bob", true);
  analytics.track("Bob's");
  expect(await getSent()).toEqual(["Bob's"]);
});
