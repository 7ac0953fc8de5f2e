import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { LastestGame } from "@/core/enums/LastestGame";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { openWordBook } from "../testing/openWordBook";
import { CategoryListDelegate } from "./CategoryListDelegate";
import { ClipBookListDelegate } from "./ClipBookListDelegate";
import { countPractice } from "./countPractice";
import { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

async function openLibrary() {
  const { bus, rootStore, request } = await openWordBook();
  const model = new ObservableMyLibraryScreen("practice", rootStore);
  const navigator = createFakeNavigator();
  const dialogs = createFakeDialogs();
  const { setStore, categoryStore } = rootStore;
  const delegate = new MyLibraryScreenDelegate(
    bus,
    model,
    rootStore,
    new CategoryListDelegate(bus, setStore, categoryStore, model.categoryListState),
    new ClipBookListDelegate(bus, setStore, model.clipBookListState),
    dialogs,
    navigator,
    {} as never,
    {} as never,
  );
  let listings = 0;
  bus.subscribe(({ action }) => {
    if (action.is(ActionType.MANAGE__FETCH_CATEGORY)) listings++;
  });
  delegate.start({} as never);
  const addBook = (categoryName: string) => {
    const vocabularyCategory = { categoryName, categoryImage: null };
    return request(createAction(ActionType.MANAGE__INSERT_CATEGORY, { vocabularyCategory, setId: ENGLISH }));
  };
  return { model, delegate, navigator, dialogs, bus, addBook, count: () => listings };
}

test("the library shows what waits in this language, and plays the game that was played last", async () => {
  await KeyValueStorage.saveString(KeyStorage.KEY_LASTEST_GAME, ScreenName.FILL_IN_THE_BLANK_SCREEN);
  const { model, delegate, navigator, dialogs, bus } = await openLibrary();
  delegate.onAppear();
  await when(() => model.practice !== undefined && model.lastestGame === LastestGame.WRITING);
  const wordBook = model.wordBook?.categoryName ?? "";
  expect(model.practice).toMatchObject({ skill: "writing" });
  delegate.playLastGame();
  expect(navigator.push).toHaveBeenCalledWith(ScreenName.LEARN_SCREEN, {
    selectedCategoryNames: [wordBook],
    modeGame: ModeMixGame.FILL_IN_THE_BLANK,
  });

  // The word books are the same ones, but none of the words.
  const before = model.categoryListState.totalWord;
  bus.publish(createAction(ActionType.SET__SELECT, { setId: CHINESE }));
  await when(() => model.categoryListState.categoryList !== null);
  expect(model.categoryListState.totalWord).toBe(2);
  expect(before).toBeGreaterThan(2);

  bus.publish(createAction(ActionType.SET__SELECT, { setId: "an_fr_any" }));
  await when(() => model.categoryListState.categoryList !== null && !model.hasWords);
  delegate.playLastGame();
  expect(navigator.push).toHaveBeenCalledTimes(1);
  expect(dialogs.showChoiceDialog).toHaveBeenCalledTimes(1);
});

test("what changes while the library is hidden is loaded once, when it is shown again", async () => {
  const { model, delegate, addBook, count } = await openLibrary();
  expect(count()).toBe(0);
  delegate.onAppear();
  await when(() => model.categoryListState.categoryList !== null);
  delegate.onDisappear();
  const before = count();
  for (const name of ["Sea", "Sky", "Sand"]) await addBook(name);
  expect(count()).toBe(before);
  delegate.onAppear();
  await when(() => model.categoryListState.categoryList?.has("Sand") === true);
  expect(count()).toBe(before + 1);
});

test("each word book counts with its strongest skill, unless the last game asks for one", () => {
  const book = (input: number, writing: number, speaking: number) => ({
    spacedRepetitionCounts: { due: input, new: 0 },
    writingCounts: { due: 0, new: writing },
    speakingCounts: { due: speaking, new: 0 },
  });
  const books = [book(5, 0, 2), book(1, 4, 0), book(0, 0, 0)];
  expect(countPractice(books)).toEqual({ due: 5, new: 4, skill: "input" });
  expect(countPractice(books, "speaking")).toEqual({ due: 2, new: 0, skill: "speaking" });
});
