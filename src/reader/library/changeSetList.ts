import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { CodedError } from "@/core/utils/CodedError";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

/** What keeping a list takes of the open screen. */
export interface ListScreen {
  eventBus: EventBus;
  rootStore: { setStore: Pick<ObservableSetStore, "currentSet"> };
}

/** Texts are too long for lists, and have a folder of the learner's beside them. */
export interface TextScreen extends ListScreen {
  rootStore: ListScreen["rootStore"] & { userStore: Pick<ObservableUserStore, "currentUser"> };
}

/** A list is stored whole, so each change waits for the one before: it would undo it otherwise. */
let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes a list of the set that is learned now. Without a set there is nowhere to keep it. Once the screen has
 * closed, nobody hears that it is kept, but a change that was lost is told all the same. Nobody has to listen.
 * The first change begins with what the app has offered.
 */
export function changeSetList<Item>(
  { eventBus, rootStore }: ListScreen,
  dataName: SetExtraDataName,
  change: (items: readonly Item[]) => readonly Item[],
  offered: readonly Item[] = [],
): Promise<void> {
  const { currentSet: set } = rootStore.setStore;
  const save = async () => {
    if (!set) throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "No set is selected.");
    const seen = (set.getSetting(dataName) as readonly Item[] | undefined) ?? offered;
    const edit = { setId: set.setId, extraData: [{ dataName, dataValue: change(seen), seen }] };
    const options = { outlivesScreen: true };
    await eventBus.request(ActionType.SET__EDIT, { set: edit, doNotPublishEvent: true }, options);
  };
  const saving = lastChange.then(save);
  lastChange = saving.catch(toFailure);
  const answer = saving.then(() => (eventBus.isClosed ? new Promise<void>(() => {}) : undefined));
  answer.catch(() => {});
  return answer;
}
