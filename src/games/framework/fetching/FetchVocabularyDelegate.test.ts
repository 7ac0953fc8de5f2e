import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { mergeList } from "@/core/utils/mergeList";
import { ENGLISH } from "@/database/testing/createLearner";
import { SpacedRepetitionSaveResultDelegate } from "@/exercises/skills/SpacedRepetitionSaveResultDelegate";
import { SpacedRepetitionCountsDelegate } from "@/exercises/skills/skillTable";
import type { FeatureSettings } from "@/state/set/getFeatureSettings";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { Question } from "@/ui-framework/delegates/Question";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { ManageSaga } from "@/wordbook/sagas/ManageSaga";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { getOfferedGames } from "../../getOfferedGames";
import { FetchVocabularyDelegate } from "./FetchVocabularyDelegate";
import { fetchCountedCategories } from "./fetchCountedCategories";
import { formatGameTerms, type GameTerm } from "./formatGameTerms";
import { NotEnoughTermsDelegate } from "./NotEnoughTermsDelegate";

const { INPUT, WRITING, SPEAKING } = TypeSkillGame;
const setStore = { existingCurrentSetId: ENGLISH };
const word = (vocabularyText: string, ...meanings: string[]) =>
  ({ vocabularyText, definitions: meanings.map((meaning) => ({ meaning })) }) as unknown as GameTerm;

test("a phrase is played in its sentence, with a marked part to find", () => {
  const phrase = word("give up", "từ bỏ\n[context: Don&apos;t [give] [everything up]]", "nhường");
  expect(formatGameTerms([phrase], 7)).toEqual([phrase]);
  expect(phrase).toMatchObject({
    isPhrase: true,
    contextPhrase: "Don't give everything up",
    wordPhrase: "give",
  });
  expect(formatGameTerms([word("pear", "quả lê")])).toMatchObject([
    { isPhrase: false, contextPhrase: "pear", wordPhrase: "pear" },
  ]);
});

test("what is too long to be found is left out, measured as the game asks for it", () => {
  const terms = () => [
    word("a long phrase", "x\n[context: the [key] word]"),
    word("strawberry"),
    word("pear"),
  ];
  const names = (...rule: [number?, boolean?]) =>
    formatGameTerms(terms(), ...rule).map(({ vocabularyText }) => vocabularyText);
  expect(names(6)).toEqual(["a long phrase", "pear"]);
  expect(names(6, true)).toEqual(["pear"]);
  expect(names(0)).toHaveLength(3);
});

test("a game gets its terms, saves its grades and sees the counts move", async () => {
  const { bus } = await signInLearner(...reviewSagas, (services) => new ManageSaga(services));
  const countFruit = async () =>
    (await fetchCountedCategories(bus, ENGLISH, 24)).get("Fruit")?.spacedRepetitionCounts;
  expect(await countFruit()).toEqual({ due: 2, new: 1 });
  const fetcher = new FetchVocabularyDelegate(
    bus,
    setStore,
    { currentUser: undefined },
    { categories: null },
    createFakeDialogs(),
  );
  const steps: string[] = [];
  const fetch = (names: string[], isPlayNotPoint: boolean) =>
    new Promise<GameTerm[] | Failure>((resolve) =>
      fetcher.inputFetch(ReviewPriority.NO_PRIORITY, 24, names, 10, isPlayNotPoint, {
        onFetching: () => steps.push("fetching"),
        onFetchSucceeded: resolve,
        onFetchFailed: resolve,
      }),
    );
  const settings = { getCurrentSettings: () => ({ initialInterval: 24 }) };
  const countsDelegate = new SpacedRepetitionCountsDelegate(bus, setStore, settings);
  const count = () =>
    new Promise((resolve) =>
      countsDelegate.refreshDueAndNewCounts(["Fruit"], (dueCount, newCount) => resolve([dueCount, newCount])),
    );

  const terms = (await fetch(["Fruit"], false)) as GameTerm[];
  expect(terms.map(({ wordPhrase }) => wordPhrase).sort()).toEqual(["apple", "pear", "plum"]);
  expect(await count()).toEqual([2, 1]);

  const list = new Map(terms.map((term) => [term.vocabularyId, term]));
  const grades = new Map(terms.map(({ vocabularyId }) => [vocabularyId, Grade.SUPERB]));
  const archive = {
    autoArchiveEnabled: false,
    spacedRepetitionLevelThreshold: 10,
    writingLevelThreshold: 10,
  };
  const saver = new SpacedRepetitionSaveResultDelegate(bus, setStore, list, grades, {
    settings: { globalAutoArchive: archive },
  });
  const save = (gradeList?: Map<string, Grade>) =>
    new Promise<void>((resolve, reject) =>
      saver.save(
        true,
        { onSaving: () => steps.push("saving"), onSaveSucceeded: resolve, onSaveFailed: reject },
        gradeList,
      ),
    );
  // An empty list is a list: nothing was graded.
  await save(new Map());
  expect(await count()).toEqual([2, 1]);
  await save();
  expect(await count()).toEqual([0, 0]);
  expect(await countFruit()).toEqual({ due: 0, new: 0 });
  expect(steps).toEqual(["fetching", "saving", "saving"]);

  expect(await fetch(["Fruit"], false)).toMatchObject({
    errorCode: ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY,
  });
  steps.length = 0;
  expect(await fetch(["Fruit"], true)).toHaveLength(3);
  expect(steps).toEqual([]);
});

test.each([
  [false, 1, ["plum"]],
  [true, 1, ["plum"]],
  [false, 5, ["pear", "plum"]],
])(
  "terms that can't be asked keep out no others (for fun: %s, limit: %d)",
  async (isForFun, limit, names) => {
    const { bus } = await signInLearner(...reviewSagas);
    const stores = [setStore, { currentUser: undefined }, { categories: null }] as const;
    const fetcher = new FetchVocabularyDelegate(bus, ...stores, createFakeDialogs());
    const canAsk = ({ vocabularyText }: GameTerm) => names.includes(vocabularyText);
    const terms = await new Promise<GameTerm[]>((resolve, reject) =>
      fetcher.inputFetch(ReviewPriority.DUE_TERMS_FIRST, 24, ["Fruit"], limit, isForFun, {
        onFetching() {},
        onFetchSucceeded: resolve,
        onFetchFailed: reject,
        canAsk,
      }),
    );
    expect(terms.map(({ vocabularyText }) => vocabularyText).sort()).toEqual(names);
  },
);

describe("without enough terms", () => {
  const none = { due: 0, new: 0 };
  const some = { due: 1, new: 2 };
  const createBook = (
    categoryName: string,
    totalCount: number,
    input = none,
    writing = none,
    speaking = none,
  ) =>
    new ObservableCategory(
      { categoryName, totalCount },
      { spacedRepetitionCounts: input, writingCounts: writing, speakingCounts: speaking },
    );
  const open = (books: ObservableCategory[], createdAt?: Date, features: Partial<FeatureSettings> = {}) => {
    const shown: DialogRecord[] = [];
    const listed: (TypeSkillGame | undefined)[] = [];
    const dialogs = createFakeDialogs({
      show: (dialog: DialogRecord) => shown.push(dialog),

      confirm: ({ refusal = "Cancel", answer, onConfirm, ...dialog }: Question) =>
        shown.push({ ...dialog, buttonList: [{ text: refusal }, { text: answer, onPress: onConfirm }] }),
      showChooseGame: (games, choose) => {
        listed.push(...new Set(games.map(({ skill }) => skill)));
        choose(ModeMixGame.MATCHING);
      },
      showChooseWordbook: (categories, _, choose) => choose([...categories.keys()][0]),
    });
    const categories = mergeList(
      null,
      books.map((book) => [book.categoryName, book]),
    );
    class Dialogs extends NotEnoughTermsDelegate {
      protected fetchCategories = async () => categories;
      protected getOfferedGames = () =>
        getOfferedGames({ ...config.set.defaultFeatureSettings, ...features });
    }
    const delegate = new Dialogs({ currentUser: { createdAt } as never }, { categories }, dialogs);
    const press = (text: string) => shown[0]?.buttonList?.find((button) => button.text === text)?.onPress?.();
    const texts = () => shown[0]?.buttonList?.map(({ text }) => text);
    return { delegate, shown, listed, press, texts };
  };
  const longAgo = new Date(0);

  test("the other skills with work are found in the chosen word books only", () => {
    const books = [
      createBook("a", 5, some),
      createBook("b", 3, none, some),
      createBook("c", 2, none, none, some),
    ];
    const find = (skill: TypeSkillGame, names?: string[]) => {
      const { categories, ...left } = open(books).delegate.getSkillHasDueSameCategory(skill, names);
      return { ...left, categories: [...(categories?.keys() ?? [])] };
    };
    const all = { totalCountAdd: 10, totalCountCurrent: 0 };
    expect(find(INPUT)).toEqual({ ...all, typeSkillGame: [WRITING, SPEAKING], categories: ["a"] });
    expect(find(WRITING, ["a", "c"])).toEqual({
      ...all,
      totalCountCurrent: 7,
      typeSkillGame: [INPUT, SPEAKING],
      categories: ["b"],
    });
  });

  test("every way on that is offered leads somewhere", async () => {
    const calls: unknown[] = [];
    const ask = async (
      books: ObservableCategory[],
      names?: string[],
      features?: Partial<FeatureSettings>,
    ) => {
      const opened = open(books, longAgo, features);
      await opened.delegate.showNotEnoughTermsDialog(
        INPUT,
        names,
        () => calls.push("for fun"),
        (...choice) => calls.push(choice),
        (choice) => calls.push(choice),
      );
      return opened;
    };
    const { press, texts, listed } = await ask(
      [createBook("a", 5, some, some, some), createBook("b", 3, some)],
      ["a"],
    );
    for (const text of texts() ?? []) press(text!);
    expect(calls).toEqual([["b"], [ScreenName.MATCH_SCREEN, ["a"]], "for fun"]);
    expect(listed).toEqual([WRITING, SPEAKING]);
    expect((await ask([createBook("a", 5)])).texts()).toHaveLength(2);
    expect((await ask([])).texts()).toHaveLength(1);
    const toSpeak = [createBook("a", 5, none, none, some)];
    expect((await ask(toSpeak)).texts()).toContain("Play another game");
    expect((await ask(toSpeak, undefined, { speakingEnabled: false })).texts()).not.toContain(
      "Play another game",
    );
  });

  test("when a game can't ask for what waits, others of its skill can", async () => {
    const { delegate, shown, listed, press, texts } = open([createBook("a", 5, some)], longAgo);
    const unfit = { reason: "too long", screenName: ScreenName.MATCH_SCREEN, canPlayForFun: false };
    const nothing = () => {};
    await delegate.showNotEnoughTermsDialog(INPUT, undefined, nothing, nothing, nothing, unfit);
    press("Play another game");
    expect([shown[0]?.message, listed, texts()]).toEqual([
      "too long",
      [INPUT],
      ["Play another game", "Close"],
    ]);
  });

  test.each([
    ["a new learner", [], new Date(), /^Your word book is empty/, /Add some words first/],
    ["an old one without words", [], longAgo, /^No words yet/, /Save a few words/],
    ["one with work elsewhere", [createBook("a", 5, some)], longAgo, /is empty/, /other word books/],
    ["one who has done all", [createBook("a", 5)], longAgo, /every skill/, /^$/],
  ])("the mix game tells %s what to do", async (_, books, createdAt, title, message) => {
    const { delegate, shown } = open(books, createdAt);
    await delegate.showNotEnoughTermsMixGameDialog(undefined, () => {});
    expect(shown).toEqual([
      expect.objectContaining({
        title: expect.stringMatching(title),
        message: expect.stringMatching(message),
      }),
    ]);
  });
});
