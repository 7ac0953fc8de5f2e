import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { compareNames } from "@/core/text/compareNames";
import { saveUserSettings } from "../settings/saveUserSettings";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** By the ids of the sets, the word book that was last chosen there. The learner's setting has one for all. */
    chosenBooks?: Readonly<Record<string, string>>;
    /** The set for which a word book was chosen since it was selected. */
    justChosenIn?: string;
  }
}

type Stores = Pick<RootStores, "userStore" | "setStore" | "globalVarStore">;
interface Screen {
  eventBus: Pick<EventBus, "request" | "publish">;
  rootStore: Pick<Stores, "setStore" | "globalVarStore">;
}

/** The names chosen for the current language, the likeliest first. They may be gone, or of another language. */
export function listChosenBooks({ userStore, setStore, globalVarStore }: Stores): string[] {
  const { chosenBooks = {} } = globalVarStore.dataStorage;
  const { currentSetId = "" } = setStore;
  const own = chosenBooks[currentSetId];
  const { activeBook } = userStore.settings;
  // Otherwise it was chosen on another device, or by an earlier version.
  const isForeign = Object.entries(chosenBooks).some(
    ([setId, name]) => setId !== currentSetId && name === activeBook,
  );
  const names = isForeign ? [own, activeBook] : [activeBook, own];
  return names.filter((name): name is string => Boolean(name));
}

/**
 * The word book that is practised and that takes new words, out of those of the current language. They are there for
 * every language: an empty one counts only if the learner has just chosen it, or can't have chosen it for another.
 */
export function getActiveBook<Book extends { categoryName: string; totalCount: number }>(
  books: readonly Book[],
  stores: Stores,
): Book | undefined {
  const { setStore, globalVarStore } = stores;
  const chosen = listChosenBooks(stores).flatMap(
    (name) => books.find(({ categoryName }) => categoryName === name) ?? [],
  );
  const isMeant =
    globalVarStore.dataStorage.justChosenIn === setStore.currentSetId ||
    setStore.existingActiveSetList.size < 2;
  if (isMeant && chosen[0]) return chosen[0];
  const sorted = [...books].sort((a, b) => compareNames(a.categoryName, b.categoryName));
  const all = [...chosen, ...sorted];
  return all.find(({ totalCount }) => totalCount > 0) ?? all[0];
}

/** Lets the choice follow a word book that gets another name. */
export async function renameActiveBook(
  { eventBus, rootStore }: Screen & { rootStore: Stores },
  oldName: string,
  categoryName: string,
): Promise<void> {
  const { chosenBooks = {} } = rootStore.globalVarStore.dataStorage;
  const renamed = Object.entries(chosenBooks).map(([setId, name]) => [
    setId,
    name === oldName ? categoryName : name,
  ]);
  eventBus.publish(
    createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { chosenBooks: Object.fromEntries(renamed) }),
  );
  if (rootStore.userStore.settings.activeBook === oldName)
    await saveUserSettings(eventBus, { [UserExtraDataName.USER_ACTIVE_BOOK]: categoryName });
}

/** Makes this the word book that is practised and that takes new words, on all of the learner's devices. */
export function saveActiveBook({ eventBus, rootStore }: Screen, categoryName: string): Promise<unknown> {
  const { currentSetId } = rootStore.setStore;
  if (currentSetId !== undefined) {
    const { chosenBooks } = rootStore.globalVarStore.dataStorage;
    eventBus.publish(
      createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, {
        chosenBooks: { ...chosenBooks, [currentSetId]: categoryName },
        justChosenIn: currentSetId,
      }),
    );
  }
  return saveUserSettings(eventBus, { [UserExtraDataName.USER_ACTIVE_BOOK]: categoryName });
}
