/*
 * Runs openLastSet against a test core in which bus handlers play both the local database and the
 * server. One mutable setList is the database: SET__FETCH_ALL reads it, and the handler of
 * SYNC__ADD_SYNC_TASK adds the sets of the server to it before it announces how the download
 * ended. The cases then compare the screen that opens, the set that was selected and the first set
 * that was created, if there was one.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetStatus } from "@/core/enums/SetStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { serve } from "@/core/saga/serve";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import type { LearningSet, NewSet } from "@/database/models/SetModel";
import { stateStores } from "@/state/stateStores";
import type { UserRecord } from "@/state/user/ObservableUser";
import { SetListDelegate } from "./SetListDelegate";

const { ACTIVE, ARCHIVED } = SetStatus;

interface Options {
  /**
   * Becomes the SET_CURRENT_ACTIVE entry of the user; left out, the user has no such entry.
   */
  last?: string;
  /** Those that another device has made. */
  onServer?: Record<string, SetStatus>;
  /** The download of the sets fails. */
  isOffline?: boolean;
  /**
   * Becomes USER_COMPLETED_ONBOARD, which decides whether a failed download leads to an English
   * set or to the first settings.
   */
  hasFirstSettings?: boolean;
}

/** Gives the set that is selected for a learner who has these sets and used that one last. */
async function open(
  sets: Record<string, SetStatus>,
  { last, onServer = {}, isOffline, hasFirstSettings }: Options = {},
) {
  const toList = (ids: typeof sets) =>
    Object.entries(ids).map(([setId, setStatus]) => ({ setId, setStatus }) as LearningSet);
  const setList = toList(sets);
  let firstSet: NewSet | undefined;
  const fetchAll = serve({ request: ActionType.SET__FETCH_ALL }, ({ set }) => {
    // An offered set is taken up only by an empty list, so firstSet stays undefined where sets
    // exist or none was offered.
    if (set && setList.length === 0) {
      firstSet = set;
      setList.push(...toList({ [set.setId]: set.setStatus }));
    }
    return { setList };
  });
  const stores = [...coreStores, ...stateStores];
  const { bus, rootStore } = createTestCore({ stores, publicSagas: [() => ({ run: () => [fetchAll] })] });
  let selected: string | undefined;
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.SET__SELECT)) selected = action.payload.setId;
    if (!action.is(ActionType.SYNC__ADD_SYNC_TASK)) return;
    // The sets must be in the list before the success is published, because openLastSet then
    // fetches from the list and does not use the payload.
    setList.push(...toList(onServer));
    if (isOffline) bus.publish(createAction(ActionType.SET__DOWNLOAD_SETS_FAILED, {}));
    else bus.publish(createAction(ActionType.SET__DOWNLOAD_SETS_SUCCEEDED, { setList: [], noMore: true }));
  });
  // False is enough: enter waits for any value but undefined, so no case has to sit out its time
  // limit.
  rootStore.networkStore.isConnected = false;
  const extraData = [
    { dataName: UserExtraDataName.SET_CURRENT_ACTIVE, dataValue: last },
    { dataName: UserExtraDataName.USER_COMPLETED_ONBOARD, dataValue: hasFirstSettings },
  ].filter(({ dataValue }) => dataValue !== undefined);
  const user = { userId: "an", extraData } as unknown as UserRecord;
  const opened = await new SetListDelegate(bus, rootStore).openLastSet(user);
  return { opened, selected, firstSet };
}

// In the second case the last set is archived and drops out before the ids are compared, so the
// suffix _en_any decides. In the third neither the last id nor the suffix matches, and the first
// active set is taken.
test.each([
  ["the one used last", { an_en_any: ACTIVE, an_fr_any: ACTIVE }, "an_fr_any", "an_fr_any"],
  [
    "English when the last one was put away",
    { an_fr_any: ARCHIVED, an_en_any: ACTIVE },
    "an_fr_any",
    "an_en_any",
  ],
  ["any that is in use for who never learned English", { an_fr_any: ACTIVE }, undefined, "an_fr_any"],
  ["none when all are put away", { an_en_any: ARCHIVED }, "an_en_any", undefined],
])("a returning learner goes on with %s", async (_, sets, last, expected) => {
  expect((await open(sets, { last })).selected).toBe(expected);
});

test("on a new device the sets of the other ones come first, and no English set is added to them", async () => {
  // The first fetch is empty, the download succeeds, and so the second fetch offers no set and
  // finds an_fr_any.
  const answer = await open({}, { onServer: { an_fr_any: ACTIVE }, last: "an_fr_any" });
  expect(answer).toEqual({ opened: "tabs", selected: "an_fr_any", firstSet: undefined });
});

// The last case is the one that creates a set: the download fails, but the first settings are
// done, so English is offered to the empty list.
test.each([
  ["who has no set anywhere", {}, "firstSettings"],
  [
    "who closed the app before the first one was made, also without a connection",
    { isOffline: true },
    "firstSettings",
  ],
  ["nobody whose sets are only out of reach", { isOffline: true, hasFirstSettings: true }, "tabs"],
])("what to learn is asked of %s", async (_, options, expected) => {
  const { opened, firstSet } = await open({}, options);
  expect(opened).toBe(expected);
  // Until the own ones arrive.
  if (opened === "tabs")
    expect(firstSet).toMatchObject({ setId: "an_en_any", translatedToLanguageCode: "vi" });
});
