/*
 * Drives the core stores through published actions and checks what they hold, what reaches storage
 * and what survives sign-out. Each test builds its own core with `start`, while the storage behind
 * it is shared. Reads from storage are asynchronous, so tests that depend on a finished load wait
 * for `whenIdle` before they go on.
 */
import { storage } from "@/platform/storage";
import type { PayloadArgument } from "../actions/ActionPayloads";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import { ConsentStatus } from "../enums/ConsentStatus";
import { ErrorCode } from "../enums/ErrorCode";
import { createServerError } from "../request/handleServerError";
import { createTestCore } from "../testing/createTestCore";
import { whenIdle } from "../testing/whenIdle";
import { setFailureReporter } from "../utils/reportFailure";
import { coreStores } from "./coreStores";
import { makeInitialState } from "./makeInitialState";

const KEY = "saveGlobalVarStore4";

function start() {
  const { rootStore, bus } = createTestCore({ stores: coreStores });
  // Spreading copies references to the stores. They stay valid after `signOut`, because a reset
  // changes the stores in place.
  return {
    ...rootStore,
    bus,
    publish: <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
      bus.publish(createAction(type, ...payload)),
    signOut: () => rootStore.reset(makeInitialState(rootStore.definitions)),
  };
}

/**
 * A missing entry reads as `null` instead of making `JSON.parse` fail.
 */
const readStored = async () => JSON.parse((await storage.getItem(KEY)) ?? "null");

afterEach(() => storage.removeItem(KEY));

describe("values that outlive the run", () => {
  test("what is saved before the stored values have been read is joined with them", async () => {
    await storage.setItem(KEY, '{"isAllWb":true,"maxShowBadge":"3"}');
    const { publish, globalVarStore } = start();
    publish(ActionType.APP__INITIALIZE);
    publish(ActionType.SAVE_GLOBAL_DATA_STORAGE, { maxShowBadge: "5" });
    // The old content is still there: a save that comes before the read has ended is only noted,
    // not written.
    expect(await readStored()).toEqual({ isAllWb: true, maxShowBadge: "3" });
    await whenIdle();
    // The newer "5" wins over the stored "3", while `isAllWb`, which nobody changed, is taken from
    // storage. The noted save then writes the joined values.
    const joined = { isAllWb: true, maxShowBadge: "5" };
    expect(globalVarStore.dataStorage).toEqual(joined);
    expect(await readStored()).toEqual(joined);
  });

  test("values that could not be read are not replaced, and the next change joins them", async () => {
    setFailureReporter(jest.fn());
    await storage.setItem(KEY, '{"isAllWb":true}');
    // Reading fails until `mockRestore`, so the store cannot learn what the entry holds.
    const getItem = jest.spyOn(storage, "getItem").mockRejectedValue(new Error("locked"));
    const { publish } = start();
    publish(ActionType.APP__INITIALIZE);
    publish(ActionType.SAVE_GLOBAL_DATA_STORAGE, { first: 1 });
    await whenIdle();
    getItem.mockRestore();
    // `first` lives only in memory by now. Writing it without the unread `isAllWb` would have lost
    // that value.
    expect(await readStored()).toEqual({ isAllWb: true });
    // The failed read has cleared `loading`, so this save starts a new one. Its success joins the
    // stored value with both changes and writes all three.
    publish(ActionType.SAVE_GLOBAL_DATA_STORAGE, { second: 2 });
    await whenIdle();
    expect(await readStored()).toEqual({ isAllWb: true, first: 1, second: 2 });
  });

  test("a change after sign-out keeps the device's settings", async () => {
    await storage.setItem("settingLocalStore", '{"optimizeLoadVideo":true}');
    const { publish, signOut, settingLocalStore } = start();
    publish(ActionType.APP__INITIALIZE_SUCCEEDED);
    // The load must end before sign-out, so that the later save finds the content known and writes
    // without reading first.
    await whenIdle();
    signOut();
    // Changes the live object, which sign-out has left in place with `optimizeLoadVideo` in it.
    settingLocalStore.data.other = 1;
    publish(ActionType.SETTING_LOCAL_SAVE);
    expect(JSON.parse((await storage.getItem("settingLocalStore")) ?? "")).toEqual({
      optimizeLoadVideo: true,
      other: 1,
    });
  });
});

test("failures are kept newest first, without secrets and without an end", () => {
  const { publish, eventStore } = start();
  // One hundred more than the list can hold. After the four failures below, 496 of these records
  // remain.
  for (let count = 0; count < 600; count += 1) publish(ActionType.SET__EDIT_FAILED, {});
  // Set by hand, so that the next record has something to clear.
  eventStore.isSendToDevelop = true;
  // `accessToken` must be missing from the kept record, while the other two fields stay.
  const note = { type: "upload", error: "", accessToken: "secret" };
  publish(ActionType.ERROR_TRACKING, note);
  publish(ActionType.USER__SIGN_IN_FAILED, { error: "refused: Bearer secret" });
  publish(ActionType.SET__ADD_FAILED, { error: new Error("no room") });
  // The status is added to a copy of the server error, and shows up in front of the message as
  // "500 too busy".
  const refusal = { ...createServerError({ id: "1", message: "too busy" }), status: 500 };
  publish(ActionType.PUBLIC_LIBRARY__SEARCH_SETS_FAILED, { error: refusal });
  expect(eventStore.isSendToDevelop).toBe(false);
  expect(eventStore.errorList.length).toBe(500);
  expect(eventStore.errorList.slice(0, 5).map(({ data }) => data)).toEqual([
    { type: ActionType.PUBLIC_LIBRARY__SEARCH_SETS_FAILED, message: "500 too busy" },
    { type: ActionType.SET__ADD_FAILED, message: "no room" },
    { type: ActionType.USER__SIGN_IN_FAILED, message: "refused: Bearer [removed]" },
    { type: "upload", error: "" },
    { type: ActionType.SET__EDIT_FAILED, message: "" },
  ]);
});

test("until the consent service answers, the learner counts as inside the EEA but is asked nothing", () => {
  const { publish, signOut, adStore, bus } = start();
  const read = () => [adStore.isRequestLocationInEeaOrUnknown, adStore.isAdConsentRequired];
  expect(read()).toEqual([true, false]);
  publish(ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED, { isInEeaOrUnknown: true });
  expect(read()).toEqual([true, true]);
  publish(ActionType.AD__GET_REQUEST_LOCATION_SUCCEEDED, { isInEeaOrUnknown: false });
  publish(ActionType.AD__CONSENT_STATUS_CHANGED, { consentStatus: ConsentStatus.PERSONALIZED });
  // This failure means that the ads are already running, so `isInitialized` is expected to be true
  // below.
  publish(ActionType.AD__INITIALIZE_FAILED, { errorCode: ErrorCode.AD__ALREADY_INITIALIZED });
  // Only the number of terms matters here, and what builds a term lies in a lower room.
  const vocabularyList = new Map([["a", {}]]);
  for (const recordLessonResult of [false, true])
    bus.publish({ type: ActionType.WRITING__SAVE_RESULT, payload: { vocabularyList, recordLessonResult } });
  // Two results with the same single term, one with `recordLessonResult` and one without, raise
  // the count by only 1.
  expect(adStore.numberOfTermsReviewed).toBe(1);
  signOut();
  // The location and the consent status outlast sign-out, whereas the count of reviewed terms goes
  // back to 0.
  expect(read()).toEqual([false, false]);
  expect(adStore).toMatchObject({
    isInitialized: true,
    consentStatus: ConsentStatus.PERSONALIZED,
    numberOfTermsReviewed: 0,
  });
});

test("the language of the country is found once, and survives sign-out", () => {
  const { publish, signOut, networkStore } = start();
  publish(ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED, { country: "VN" });
  signOut();
  expect(networkStore).toMatchObject({ countryCode: "VN", langNativeCode: "vi" });
  // A later answer still replaces the language: `reset` protects it from sign-out, not from
  // another detection.
  publish(ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED, { country: "AQ" });
  expect(networkStore.langNativeCode).toBe("en");
});
