import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetStatus } from "@/core/enums/SetStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { serve } from "@/core/saga/serve";
import { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { createTestCore } from "@/core/testing/createTestCore";
import type { LearningSet, NewSet } from "@/database/models/SetModel";
import type { UserRecord } from "@/state/user/ObservableUser";
import { SetListDelegate } from "./SetListDelegate";

const { ACTIVE, ARCHIVED } = SetStatus;

interface Options {
  last?: string;
  /** Those that another device has made. */
  onServer?: Record<string, SetStatus>;
  /** The download of the sets fails. */
  isOffline?: boolean;
  onNew?(): void;
}

/** Gives the set that is selected for a learner who has these sets and used that one last. */
async function open(
  sets: Record<string, SetStatus>,
  { last, onServer = {}, isOffline, onNew }: Options = {},
) {
  const toList = (ids: typeof sets) =>
    Object.entries(ids).map(([setId, setStatus]) => ({ setId, setStatus }) as LearningSet);
  const setList = toList(sets);
  let firstSet: NewSet | undefined;
  const fetchAll = serve({ request: ActionType.SET__FETCH_ALL }, ({ set }) => {
    if (set && setList.length === 0) {
      firstSet = set;
      setList.push(...toList({ [set.setId]: set.setStatus }));
    }
    return { setList };
  });
  const { bus } = createTestCore({ publicSagas: [() => ({ run: () => [fetchAll] })] });
  let selected: string | undefined;
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.SET__SELECT)) selected = action.payload.setId;
    if (!action.is(ActionType.SYNC__ADD_SYNC_TASK)) return;
    setList.push(...toList(onServer));
    if (isOffline) bus.publish(createAction(ActionType.SET__DOWNLOAD_SETS_FAILED, {}));
    else bus.publish(createAction(ActionType.SET__DOWNLOAD_SETS_SUCCEEDED, { setList: [], noMore: true }));
  });
  const networkStore = new ObservableNetworkStore();
  networkStore.isConnected = false;
  const extraData = last ? [{ dataName: UserExtraDataName.SET_CURRENT_ACTIVE, dataValue: last }] : [];
  const user = { userId: "an", extraData } as unknown as UserRecord;
  const hasNoSet = await new Promise<boolean>((onOpened, onFailed) =>
    new SetListDelegate(bus, networkStore).openLastSet(user, {
      onOpened,
      onFailed,
      onNew:
        onNew &&
        (() => {
          onNew();
          onOpened(true);
        }),
    }),
  );
  // Then a screen that asks for a language takes the place of the tabs.
  expect(hasNoSet).toBe(selected === undefined);
  return { selected, firstSet };
}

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

test("a learner without sets is offered English, explained in Vietnamese while the country is unknown", async () => {
  expect((await open({})).firstSet).toMatchObject({ setId: "an_en_any", translatedToLanguageCode: "vi" });
});

test("on a new device the sets of the other ones come first, and no English set is added to them", async () => {
  const answer = await open({}, { onServer: { an_fr_any: ACTIVE }, last: "an_fr_any" });
  expect(answer).toEqual({ selected: "an_fr_any", firstSet: undefined });
});

test("only who surely has no set anywhere is asked what to learn", async () => {
  const onNew = jest.fn();
  expect((await open({}, { onNew })).firstSet).toBeUndefined();
  expect(onNew).toHaveBeenCalledTimes(1);
  // The sets may be on the server, which could not tell.
  expect((await open({}, { onNew, isOffline: true })).selected).toBe("an_en_any");
  await open({}, { onNew, onServer: { an_fr_any: ACTIVE } });
  expect(onNew).toHaveBeenCalledTimes(1);
});
