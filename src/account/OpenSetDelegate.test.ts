/*
 * Checks which set a learner goes on with, given the sets, their status and the one used last. A
 * served saga on a test bus answers the fetch in place of a server, while a subscriber notes the
 * selection that the delegate publishes.
 */
import { ActionType } from "@/core/actions/ActionType";
import { SetStatus } from "@/core/enums/SetStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { createTestCore } from "@/core/saga/createTestCore";
import { serve } from "@/core/saga/serve";
import { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import type { SetRecord } from "@/state/set/ObservableSet";
import type { UserRecord } from "@/state/user/ObservableUser";
import { OpenSetDelegate } from "./OpenSetDelegate";

const { ACTIVE, ARCHIVED } = SetStatus;

/** Gives the set that is selected for a learner who has these sets and used that one last. */
async function open(sets: Record<string, SetStatus>, last?: string) {
  const setList = Object.entries(sets).map(([setId, setStatus]) => ({ setId, setStatus }));
  let firstSet: SetRecord | undefined;
  // Notes the set that the delegate sends along for a learner without any, then answers with the
  // test's own list.
  const fetchAll = serve({ request: ActionType.SET__FETCH_ALL }, ({ set }: { set: SetRecord }) => {
    firstSet = set;
    return { setList };
  });
  const { bus } = createTestCore({ publicSagas: [() => ({ run: () => [fetchAll] })] });
  let selected: string | undefined;
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.SET__SELECT)) selected = action.payload.setId;
  });
  const networkStore = new ObservableNetworkStore();
  networkStore.isConnected = false;
  // Without a last set there is no such entry at all, as for a learner who never opened one.
  const extraData = last ? [{ dataName: UserExtraDataName.SET_CURRENT_ACTIVE, dataValue: last }] : [];
  // A failure rejects the promise, so the test fails at once with the reason instead of waiting
  // for its timeout.
  await new Promise<void>((onOpened, onFailed) =>
    new OpenSetDelegate(bus, networkStore).openLastSet({ userId: "an", extraData } as unknown as UserRecord, {
      onOpened,
      onFailed,
    }),
  );
  return { selected, firstSet };
}

// In the second row the last set is archived, so it is passed over for `an_en_any`, although it
// comes first in the list. In the last row no selection is published, and `selected` stays
// undefined.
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
  expect((await open(sets, last)).selected).toBe(expected);
});

test("a learner without sets is offered English, explained in Vietnamese while the country is unknown", async () => {
  expect((await open({})).firstSet).toMatchObject({ setId: "an_en_any", translatedToLanguageCode: "vi" });
});
