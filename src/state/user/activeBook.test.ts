/*
 * Checks which word book is active as the learner changes language, chooses, renames or gets a
 * setting from elsewhere. `start` builds a core with the real stores, adds one set for each
 * language and selects English, so `getBook` answers for whichever set is current. Choosing and
 * renaming run the real functions first and then put the new name into the user's settings by
 * hand, as an answer would.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetType } from "@/core/enums/SetType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { LearningSet } from "@/database/models/SetModel";
import { stateStores } from "../stateStores";
import { getActiveBook, renameActiveBook, saveActiveBook } from "./activeBook";
import type { UserSettingRow } from "./ObservableUser";

const ENGLISH = "an_en_any";
const FRENCH = "an_fr_any";
/**
 * Both languages have the same four books and differ only in the counts, so a book chosen for one
 * can be empty in the other.
 */
const books = {
  [ENGLISH]: { "At work": 15, "Unit 10": 5, "Unit 2": 5, Recettes: 0 },
  [FRENCH]: { "At work": 0, "Unit 10": 0, "Unit 2": 2, Recettes: 1 },
};

/**
 * With a single language, even an empty chosen book counts, because it can't have been meant for
 * another one.
 */
function start(languages: readonly string[], activeBook?: string) {
  const { bus, rootStore } = createTestCore({ stores: [...coreStores, ...stateStores] });
  for (const learningLanguageCode of languages) {
    const set = new SetBuilder().build("an", { learningLanguageCode, setType: SetType.LANGUAGE });
    bus.publish(createAction(ActionType.SET__ADD_SUCCEEDED, { set: set as LearningSet }));
  }
  const select = (setId: string) => bus.publish(createAction(ActionType.SET__SELECT, { setId }));
  /** As the answer of the database, or a download, brings it. */
  const setUser = (dataValue?: string) =>
    rootStore.userStore.setUser({
      userId: "an",
      email: "",
      username: "",
      extraData: [{ dataName: UserExtraDataName.USER_ACTIVE_BOOK, dataValue }] as UserSettingRow[],
    });
  const screen = { eventBus: bus, rootStore };
  setUser(activeBook);
  select(ENGLISH);
  return {
    select,
    setUser,
    getBook() {
      const counts = books[rootStore.setStore.currentSetId as typeof ENGLISH];
      const list = Object.entries(counts).map(([categoryName, totalCount]) => ({ categoryName, totalCount }));
      return getActiveBook(list, rootStore)?.categoryName;
    },
    choose(name: string) {
      // The choice for the current set is published before the request goes out, so the outcome of
      // the request doesn't matter here and a rejection is swallowed.
      saveActiveBook(screen, name).catch(() => {});
      setUser(name);
    },
    rename(oldName: string, name: string) {
      renameActiveBook(screen, oldName, name).catch(() => {});
      setUser(name);
    },
  };
}

// "Unit 10" has 0 words in French, so the first book by name that has any wins there: "Recettes"
// with 1. The rename happens while English is current and must still reach the choice kept for
// French.
test("each language goes on with the word book that was last chosen for it", () => {
  const { select, choose, rename, getBook } = start(["en", "fr"]);
  expect(getBook()).toBe("At work");
  choose("Unit 10");
  select(FRENCH);
  expect(getBook()).toBe("Recettes");
  choose("Unit 2");
  select(ENGLISH);
  expect(getBook()).toBe("Unit 10");
  rename("Unit 2", "Recettes");
  select(FRENCH);
  expect(getBook()).toBe("Recettes");
});

// Selecting English again while it is current doesn't end the choice. Going to French and back
// does, and then "Recettes" with 0 words loses to "At work" with 15.
test("an empty word book stays as long as it was just chosen, and gives way after a change of language", () => {
  const { select, choose, getBook } = start(["en", "fr"], "Unit 2");
  choose("Recettes");
  select(ENGLISH);
  expect(getBook()).toBe("Recettes");
  select(FRENCH);
  select(ENGLISH);
  expect(getBook()).toBe("At work");
});

test("a choice on another device counts, unless that book has no words of this language", () => {
  const { setUser, choose, getBook } = start(["en", "fr"], "Recettes");
  expect(getBook()).toBe("At work");
  choose("Unit 10");
  // No other set has "Unit 2" as its choice, so the setting goes before the "Unit 10" chosen here.
  setUser("Unit 2");
  expect(getBook()).toBe("Unit 2");
  expect(start(["en"], "Recettes").getBook()).toBe("Recettes");
});
