/*
 * Tests the library's delegate and model together on the bus, stores and database that
 * `openWordBook` sets up, with a fake screen, navigator and dialogs. Each test that needs a
 * library opens its own, causes a change through the delegate, the bus or the database, and then
 * waits, because loading is asynchronous. `when` waits for observable state of the model, while
 * `until` also serves for what MobX can't observe, such as log calls and queries. The expected
 * counts depend on the words that `openWordBook` provides.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { saveActiveBook } from "@/state/user/activeBook";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { PublicSetListDelegate } from "../public/search/PublicSetListDelegate";
import { openWordBook } from "../testing/openWordBook";
import { AddWordBookDelegate } from "./AddWordBookDelegate";
import { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { getTypeCount, ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

/**
 * In milliseconds; far enough ahead for a word just reviewed at level 1 to be due again.
 */
const MONTH = 30 * 24 * 60 * 60 * 1000;

/** Those are on a server. */
beforeEach(() => void jest.spyOn(PublicSetListDelegate.prototype, "prepareAndSearch").mockImplementation());

/**
 * Returns a library that is started but not shown. Tests call `onAppear` themselves, so they can
 * also check what happens before it.
 */
async function openLibrary() {
  const { bus, rootStore, request, models, userDb } = await openWordBook();
  const model = new ObservableMyLibraryScreen(rootStore);
  const navigator = createFakeNavigator();
  const dialogs = createFakeDialogs();
  const screen = createFakeScreen({
    eventBus: bus,
    rootStore,
    observableScreen: model,
    dialogDelegate: dialogs,
    navigatorDelegate: navigator,
  });
  const delegate = new MyLibraryScreenDelegate(screen);
  // Counts the requests for the list of word books. The subscription comes before `start`, so a
  // request made by `start` would be counted too.
  let listings = 0;
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.MANAGE__FETCH_CATEGORY)) listings++;
  });
  delegate.start();
  const addBook = (categoryName: string) => {
    const vocabularyCategory = { categoryName, categoryImage: null };
    return request(createAction(ActionType.MANAGE__INSERT_CATEGORY, { vocabularyCategory, setId: ENGLISH }));
  };
  return {
    screen,
    model,
    delegate,
    navigator,
    dialogs,
    bus,
    rootStore,
    models,
    userDb,
    addBook,
    // A function, because a plain number would keep the value it had when this object was made.
    count: () => listings,
  };
}

test("the library shows what waits in this language, and plays the game that was played last", async () => {
  // Saved before the library opens, so that the model finds it as the latest game.
  await KeyValueStorage.saveString(KeyStorage.KEY_LATEST_GAME, ScreenName.FILL_IN_THE_BLANK_SCREEN);
  const { model, delegate, navigator, dialogs, bus } = await openLibrary();
  delegate.onAppear();
  await when(() => model.practice !== undefined && model.latestGame.skill === TypeSkillGame.WRITING);
  const wordBook = model.wordBook?.categoryName ?? "";
  expect(model.practice).toMatchObject({ skill: TypeSkillGame.WRITING });
  delegate.playLastGame();
  expect(navigator.push).toHaveBeenCalledWith(ScreenName.LEARN_SCREEN, {
    selectedCategoryNames: [wordBook],
    modeGame: ModeMixGame.FILL_IN_THE_BLANK,
  });

  // The word books are the same ones, but none of the words.
  const before = model.categoryListState.totalWord;
  bus.publish(createAction(ActionType.SET__SELECT, { setId: CHINESE }));
  // Selecting a language has to clear the list at once. If the old list stayed, this condition
  // would already hold and the next line would see the words of the previous language.
  await when(() => model.categoryListState.categoryList !== null);
  expect(model.categoryListState.totalWord).toBe(2);
  expect(before).toBeGreaterThan(2);

  bus.publish(createAction(ActionType.SET__SELECT, { setId: "an_fr_any" }));
  await when(() => model.categoryListState.categoryList !== null && !model.hasWords);
  // Without words no game can start, so a dialog appears instead and the navigator stays at the
  // one call from the first game.
  delegate.playLastGame();
  expect(navigator.push).toHaveBeenCalledTimes(1);
  expect(dialogs.showChoiceDialog).toHaveBeenCalledTimes(1);
});

test("what changes while the library is hidden is loaded once, when it is shown again", async () => {
  const { model, delegate, addBook, count } = await openLibrary();
  // `start` alone requests no list; the first request comes with `onAppear`.
  expect(count()).toBe(0);
  delegate.onAppear();
  await when(() => model.categoryListState.categoryList !== null);
  delegate.onDisappear();
  const before = count();
  // Three separate changes while hidden must add no request, and showing the library again must
  // add exactly one, not three.
  for (const name of ["Sea", "Sky", "Sand"]) await addBook(name);
  expect(count()).toBe(before);
  delegate.onAppear();
  await when(() => model.categoryListState.categoryList?.has("Sand") === true);
  expect(count()).toBe(before + 1);
});

test("who has learned all words of the chosen word book is led to them, and then to those of the language", async () => {
  const { model, delegate, navigator, bus, screen } = await openLibrary();
  const { ACTIVE, ARCHIVED } = VocabularyStatus;
  // Puts away active English words. Called without names, as below, it covers all word books of
  // the language.
  const archive = (categoryNames?: string[]) =>
    bus.request(ActionType.VOCABULARY__BULK_EDIT, {
      filterCondition: {
        filterBy: "VocabularyStatus",
        vocabularyStatus: ACTIVE,
        setId: ENGLISH,
        categoryNames,
      },
      edit: { type: "changeStatus", newVocabularyStatus: ARCHIVED },
    });
  delegate.onAppear();
  // "Poems" has no words yet, neither active nor archived, so there are no put-away words to lead
  // to, and adding a word is what remains.
  await saveActiveBook(screen, "Poems");
  await when(() => model.wordBook?.categoryName === "Poems");
  expect(model.putAwayFilter).toBeUndefined();
  delegate.addWord();
  expect(navigator.push).toHaveBeenLastCalledWith(ScreenName.ADD_VOCABULARY_SCREEN, {
    vocabulary: expect.objectContaining({ category: expect.objectContaining({ categoryName: "Poems" }) }),
  });

  // Gives "Poems" its only word. Archiving that word next leaves the book with nothing to play but
  // with something put away, which is what sets `putAwayFilter`.
  await bus.request(ActionType.VOCABULARY__EDIT_CATEGORY, {
    vocabulary: { vocabularyId: "plum", category: { categoryName: "Poems", categoryImage: null } },
  });
  await when(() => model.canPlay);
  await bus.request(ActionType.VOCABULARY__EDIT, {
    vocabulary: { vocabularyId: "plum", vocabularyStatus: ARCHIVED },
  });
  await when(() => model.putAwayFilter === ARCHIVED);
  delegate.showPutAwayWords();
  expect(navigator.push).toHaveBeenLastCalledWith(ScreenName.CATEGORY_DETAIL_SCREEN, {
    category: model.wordBook,
    filter: ARCHIVED,
  });

  // Now the whole language has no active words, so the way leads to the screen for all archived
  // words instead of a single word book.
  await archive();
  await when(() => !model.hasWords && model.putAwayFilter !== undefined);
  delegate.showPutAwayWords();
  expect(navigator.push).toHaveBeenLastCalledWith(ScreenName.MANAGE_SCREEN, { vocabularyStatus: ARCHIVED });
});

test("words that become due while the learner is elsewhere are counted when the library is shown again", async () => {
  const { model, delegate, models, userDb } = await openLibrary();
  // Reviewed just now, "plum" is not due, which leaves 2 of the 3 words in "Fruit". The write goes
  // straight to the database before the library is first shown, so the first load already sees it.
  const reviewed = { vocabularyId: "plum", level: 1, lastLearnedAt: new Date() };
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateVocabulary(transaction, reviewed, undefined, "local"),
  );
  const getDue = () => model.categoryListState.categoryList?.get("Fruit")?.spacedRepetitionCounts?.due;
  delegate.onAppear();
  await until(() => getDue() === 2);
  delegate.onDisappear();
  // The inner `Date.now()` still gives the real time, since a spy calls through until it gets a
  // return value. From then on the clock stands 30 days ahead.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + MONTH);
  delegate.onAppear();
  // No word has changed since the last count, so the step from 2 to 3 due can only come from
  // counting again on `onAppear`. `finally` restores the clock even if the wait fails.
  await until(() => getDue() === 3).finally(() => clock.mockRestore());
});

test("only the first load and a full refresh are timed, and the next start has the shelves at once", async () => {
  const logEvent = jest.spyOn(RemoteLogger, "logEvent");
  const timed = () => logEvent.mock.calls.filter(([name]) => name === "kest_practice_load").length;
  const { model, delegate, bus, rootStore, addBook } = await openLibrary();
  delegate.onAppear();
  await until(() => timed() === 1);
  // Causes an ordinary reload, which must not be timed: the number is still 1 after the new book
  // is listed.
  await addBook("Sea");
  await when(() => model.categoryListState.categoryList?.has("Sea") === true);
  // A fresh model on the same root store, without a delegate and without loading, already has the
  // books. They therefore have to be kept outside the model.
  const shelved = new ObservableMyLibraryScreen(rootStore).getShelvedBooks(false);
  expect(shelved?.map(({ categoryName }) => categoryName)).toContain("Sea");
  expect(timed()).toBe(1);
  bus.publish(
    createAction(ActionType.SYNC__SYNC_COMPLETED, { needUpdateMyLibraryScreen: true, hasFailed: false }),
  );
  await until(() => timed() === 2);
  logEvent.mockRestore();
});

test("an empty word book of an older version is listed, also when it arrives after the first listing", async () => {
  const { model, delegate, bus, models, userDb } = await openLibrary();
  delegate.onAppear();
  await when(() => model.categoryListState.categoryList !== null);
  // An empty word book is represented here by a word whose id and text are both this marker, built
  // from the name of the book and the language.
  const id = `category_Sport_${ENGLISH}`;
  const category = { categoryName: "Sport", categoryImage: null };
  const marker = new VocabularyBuilder().build({ vocabularyId: id, vocabularyText: id, category });
  // Written directly as a remote change, so the library hears of it only through the sync action
  // published next.
  await userDb.transaction((transaction) =>
    models.vocabularyModel.insertVocabulary(transaction, marker, ENGLISH, "remote"),
  );
  bus.publish(
    createAction(ActionType.SYNC__SYNC_COMPLETED, { needUpdateMyLibraryScreen: true, hasFailed: false }),
  );
  // The query must stop returning entries for English, and yet the book must be listed, so the
  // listing can't depend on those entries.
  await until(async () => (await models.categoryModel.getAllLangCategory(userDb, ENGLISH)).length === 0);
  await until(() => model.categoryListState.categoryList?.has("Sport"));
});

describe("after a change, the library shows it", () => {
  type Library = Awaited<ReturnType<typeof openLibrary>>;
  const category = { categoryName: "Poems", categoryImage: null };
  const word = (vocabularyText: string) =>
    new VocabularyBuilder().build({
      vocabularyText,
      category,
      definitions: [{ meaning: "thơ", source: "user" }],
    });
  // Both words are in "Fruit", so archiving them takes its count from 3 to 1.
  const setStatus = ({ bus }: Library, vocabularyStatus: VocabularyStatus) =>
    bus.request(ActionType.VOCABULARY__EDIT_MULTIPLE, {
      vocabularyList: ["apple", "pear"].map((vocabularyId) => ({ vocabularyId, vocabularyStatus })),
    });
  const rename = ({ screen }: Library, from: string, to: string) =>
    new AddWordBookDelegate(screen).update(ENGLISH, from, { categoryName: to, categoryImage: null });
  // Looks through word books and clip books alike for a text such as "Fruit: 3". Shelves that are
  // not loaded yet count as having no books, so the wait goes on.
  const shows = ({ model }: Library, text: string) =>
    until(() => {
      const books = [false, true].flatMap((isClipBank) => model.getShelvedBooks(isClipBank) ?? []);
      return books.some((book) => `${book.categoryName}: ${book.totalCount}` === text);
    });
  // Waits for the first load to finish. Otherwise a change could be picked up by that load, and
  // the test would pass without any reload.
  async function openShown() {
    const library = await openLibrary();
    library.delegate.onAppear();
    await shows(library, "Fruit: 3");
    return library;
  }

  // Each row has a name, the change to make and the text that must appear on a shelf afterwards.
  test.each<[string, (library: Library) => Promise<unknown>, string]>([
    [
      "one word added",
      ({ bus }) => bus.request(ActionType.VOCABULARY__ADD, { vocabulary: word("ode"), setId: ENGLISH }),
      "Poems: 1",
    ],
    [
      "all words added",
      ({ bus }) =>
        bus.request(ActionType.VOCABULARY__ADD_MULTIPLE, {
          vocabularyList: [word("ode"), word("verse")],
          setId: ENGLISH,
        }),
      "Poems: 2",
    ],
    [
      "a word moved",
      ({ bus }) =>
        bus.request(ActionType.VOCABULARY__EDIT_CATEGORY, { vocabulary: { vocabularyId: "plum", category } }),
      "Poems: 1",
    ],
    [
      "words archived, and that undone",
      async (library) => {
        await setStatus(library, VocabularyStatus.ARCHIVED);
        // This wait in between is needed: "Fruit: 3" is also the state at the start, so without it
        // the final check could pass before anything was reloaded.
        await shows(library, "Fruit: 1");
        await setStatus(library, VocabularyStatus.ACTIVE);
      },
      "Fruit: 3",
    ],
    ["a word book renamed", (library) => rename(library, "Fruit", "Food"), "Food: 3"],
    [
      "a clip book renamed",
      ({ bus }) => bus.request(ActionType.SET__EDIT, { set: { setId: "songs", setName: "Hits" } }),
      "Hits: 1",
    ],
  ])("%s", async (_, change, shown) => {
    const library = await openShown();
    await change(library);
    await shows(library, shown);
  });

  test("the card keeps the chosen word book when that is renamed, and takes the first with words when it is gone", async () => {
    const library = await openShown();
    const { model } = library;
    await saveActiveBook(library.screen, "Study");
    await rename(library, "Study", "Work");
    await shows(library, "Work: 2");
    expect(model.wordBook?.categoryName).toBe("Work");
    // This rename gives the test something to wait for: once "Art: 0" is shown, the list has been
    // loaded again. As no book is called "Gone", the card must then fall back to a book with
    // words, not to the empty "Art".
    await rename(library, "Poems", "Art");
    await saveActiveBook(library.screen, "Gone");
    await shows(library, "Art: 0");
    expect(model.wordBook?.totalCount).toBeGreaterThan(0);
  });

  test("a renamed word book has its new name in every language", async () => {
    const library = await openShown();
    // Puts a Chinese word into "Poems", so the book has a word outside English.
    await library.bus.request(ActionType.VOCABULARY__EDIT_CATEGORY, {
      vocabulary: { vocabularyId: "书", category },
    });
    // The rename is made with English as the language. After the switch to Chinese, the same book
    // must appear as "Art" with its one word.
    await rename(library, "Poems", "Art");
    library.bus.publish(createAction(ActionType.SET__SELECT, { setId: CHINESE }));
    await shows(library, "Art: 1");
  });
});

test("each word book counts with its strongest skill, unless the last game asks for one", () => {
  // Puts the input and speaking numbers into `due` and the writing number into `new`, so a result
  // shows which skill each part came from.
  const book = (input: number, writing: number, speaking: number) => ({
    spacedRepetitionCounts: { due: input, new: 0 },
    writingCounts: { due: 0, new: writing },
    speakingCounts: { due: speaking, new: 0 },
  });
  const books = [book(5, 0, 2), book(1, 4, 0), book(0, 0, 0)];
  // The first book counts with input, 5 due, and the second with writing, 4 new. Their weaker
  // skills, speaking with 2 and input with 1, are not added. The third book adds nothing.
  expect(getTypeCount(books)).toEqual({ due: 5, new: 4, skill: TypeSkillGame.INPUT });
  // With a skill asked for, the other skills are left out even where they are stronger: only the
  // first book has speaking words, so the sum is 2 + 0 + 0.
  expect(getTypeCount(books, TypeSkillGame.SPEAKING)).toEqual({
    due: 2,
    new: 0,
    skill: TypeSkillGame.SPEAKING,
  });
});
