/*
 * Tests the way of terms into a game and back: how they are formatted, fetched within a limit,
 * graded and counted again. These tests run the delegates against a signed-in test learner and
 * real sagas, so a saved grade has to show up in the next count. The last group covers the case
 * that too few terms are left; there the dialogs are replaced by fakes that record what was shown
 * and choose at once.
 */
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { EventBus } from "@/core/events/EventBus";
import { mergeList } from "@/core/utils/mergeList";
import { ENGLISH } from "@/database/testing/createLearner";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { FeatureSettings } from "@/state/set/getFeatureSettings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { Question } from "@/ui-framework/delegates/Question";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { ManageSaga } from "@/wordbook/sagas/ManageSaga";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { getOfferedGames } from "../../getOfferedGames";
import { FetchVocabularyDelegate } from "./FetchVocabularyDelegate";
import { fetchCountedCategories } from "./fetchCountedCategories";
import { formatGameTerms, type GameTerm } from "./formatGameTerms";
import { NotEnoughTermsDelegate } from "./NotEnoughTermsDelegate";

/** What the light box of a choice is given: games, or word books. */
interface Choice {
  /**
   * Present when a game is to be chosen; the fake navigator below tells the two kinds of choice
   * apart by this field.
   */
  games?: { skill?: TypeSkillGame }[];
  categories?: ReadonlyMap<string, unknown>;
  onClick(choice?: string): void;
}

const { INPUT, WRITING, SPEAKING } = TypeSkillGame;
const archive = { autoArchiveEnabled: false, spacedRepetitionLevelThreshold: 10, writingLevelThreshold: 10 };
const setStore = {
  existingCurrentSetId: ENGLISH,
  currentSet: { spacedRepetitionInitialInterval: 24 } as ObservableSet,
};
const openScreen = (eventBus: EventBus) =>
  createFakeScreen({
    eventBus,
    rootStore: {
      setStore,
      userStore: { settings: { globalAutoArchive: archive } },
    },
  });
/**
 * Builds only the text and the meanings, which is all that these formatting tests supply; the cast
 * hides the absent fields.
 */
const word = (vocabularyText: string, ...meanings: string[]) =>
  ({ vocabularyText, definitions: meanings.map((meaning) => ({ meaning })) }) as unknown as GameTerm;

test("a phrase is played in its sentence, with a marked part to find", () => {
  // The first meaning carries the sentence in its context mark. The brackets go, the entity
  // becomes an apostrophe, and of the two marked parts the first, "give", is the one to find.
  const phrase = word("give up", "từ bỏ\n[context: Don&apos;t [give] [everything up]]", "nhường");
  // The expected list holds the same object that was passed in, and the check after it finds the
  // new fields on that object: formatGameTerms writes into the terms it is given.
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
  // A function, so that each call of names formats new terms and not those that an earlier call
  // has already written to.
  const terms = () => [
    word("a long phrase", "x\n[context: the [key] word]"),
    word("strawberry"),
    word("pear"),
  ];
  const names = (...rule: [number?, boolean?]) =>
    formatGameTerms(terms(), ...rule).map(({ vocabularyText }) => vocabularyText);
  // By default the part to find is measured: "key" has 3 letters and passes a limit of 6, though
  // its whole term has 13 characters. "strawberry" has 10 and is dropped.
  expect(names(6)).toEqual(["a long phrase", "pear"]);
  // With the flag set the whole term is measured, so "a long phrase" goes too.
  expect(names(6, true)).toEqual(["pear"]);
  // A limit of 0 means no limit.
  expect(names(0)).toHaveLength(3);
});

test("a game gets its terms, saves its grades and sees the counts move", async () => {
  const { bus } = await signInLearner(...reviewSagas, (services) => new ManageSaga(services));
  // Counts by way of the word books, where the delegate further down counts by skill; both have to
  // agree after a save.
  const countFruit = async () =>
    (await fetchCountedCategories(bus, setStore)).get("Fruit")?.spacedRepetitionCounts;
  expect(await countFruit()).toEqual({ due: 2, new: 1 });
  const screen = openScreen(bus);
  const fetcher = new FetchVocabularyDelegate(screen);
  const steps: string[] = [];
  const fetch = (names: string[], isPlayNotPoint: boolean) =>
    fetcher.inputFetch({
      reviewPriority: ReviewPriority.NO_PRIORITY,
      selectedCategoryNames: names,
      limit: 10,
      isPlayNotPoint,
      // Records each report of progress, to show later which fetches make one.
      onProgress: () => steps.push("fetching"),
    });
  const countsDelegate = new SkillCountsDelegate(screen, INPUT);
  const count = async () => {
    const { dueCount, newCount } = (await countsDelegate.refreshDueAndNewCounts(["Fruit"])) ?? {};
    return [dueCount, newCount];
  };

  const terms = await fetch(["Fruit"], false);
  // Sorted, because the order of the terms isn't what is tested. The three are the 2 due and 1 new
  // counted above.
  expect(terms.map(({ wordPhrase }) => wordPhrase).sort()).toEqual(["apple", "pear", "plum"]);
  expect(await count()).toEqual([2, 1]);

  const list = new Map(terms.map((term) => [term.vocabularyId, term]));
  // Every term gets the best grade, so that after the save none of them is due or new.
  const grades = new Map(terms.map(({ vocabularyId }) => [vocabularyId, Grade.SUPERB]));
  const saver = new SkillSaveResultDelegate(screen, INPUT, list, grades);
  // An empty list is a list: nothing was graded.
  await saver.save(true, new Map());
  expect(await count()).toEqual([2, 1]);
  // Without a second argument the grades given to the constructor are saved; the empty map before
  // it took their place and changed nothing.
  await saver.save(true);
  expect(await count()).toEqual([0, 0]);
  expect(await countFruit()).toEqual({ due: 0, new: 0 });
  expect(steps).toEqual(["fetching"]);

  // With 0 due and 0 new a graded fetch has nothing to offer and rejects, where a fetch for fun
  // still finds all three terms.
  await expect(fetch(["Fruit"], false)).rejects.toMatchObject({
    errorCode: ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY,
  });
  // Cleared first, so that the check below speaks of the fetch for fun alone, which reports no
  // progress.
  steps.length = 0;
  expect(await fetch(["Fruit"], true)).toHaveLength(3);
  expect(steps).toEqual([]);
});

// The limit must count only terms that can be asked. If the list were cut to 1 before canAsk was
// applied, another fruit could take the one place and "plum" would be missing. With a limit of 5
// just the two that pass come back.
test.each([
  [false, 1, ["plum"]],
  [true, 1, ["plum"]],
  [false, 5, ["pear", "plum"]],
])(
  "terms that can't be asked keep out no others (for fun: %s, limit: %d)",
  async (isForFun, limit, names) => {
    const { bus } = await signInLearner(...reviewSagas);
    const terms = await new FetchVocabularyDelegate(openScreen(bus)).inputFetch({
      reviewPriority: ReviewPriority.DUE_TERMS_FIRST,
      selectedCategoryNames: ["Fruit"],
      limit,
      isPlayNotPoint: isForFun,
      canAsk: ({ vocabularyText }) => names.includes(vocabularyText),
    });
    expect(terms.map(({ vocabularyText }) => vocabularyText).sort()).toEqual(names);
  },
);

describe("without enough terms", () => {
  const none = { due: 0, new: 0 };
  const some = { due: 1, new: 2 };
  // Takes the counts in the order input, writing, speaking; a skill that is left out has no work.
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
  // Opens the delegate on the given word books and hands back what the tests look at: the dialogs
  // shown, the skills of the games listed, and a way to press a button.
  const open = (books: ObservableCategory[], createdAt?: Date, features: Partial<FeatureSettings> = {}) => {
    const shown: DialogRecord[] = [];
    const listed: (TypeSkillGame | undefined)[] = [];
    const dialogs = createFakeDialogs({
      show: (dialog: DialogRecord) => shown.push(dialog),

      // Brings a question into the same shape as a plain dialog, with the refusal first and
      // without an action, so that texts and press work on both.
      confirm: ({ refusal = "Cancel", answer, onConfirm, ...dialog }: Question) =>
        shown.push({ ...dialog, buttonList: [{ text: refusal }, { text: answer, onPress: onConfirm }] }),
    });
    const navigatorDelegate = createFakeNavigator({
      // Answers at once in the learner's place: the match game when games are offered, otherwise
      // the first word book in the map.
      showLightBox: (_: ScreenName, { games, categories, onClick }: Choice) => {
        listed.push(...new Set((games ?? []).map(({ skill }) => skill)));
        onClick(games ? ScreenName.MATCH_SCREEN : [...(categories?.keys() ?? [])][0]);
      },
    });
    const categories = mergeList(
      null,
      books.map((book) => [book.categoryName, book]),
    );
    // Overrides the two sources of the delegate, so that the word books come from the test and the
    // games follow from the default features plus those a test changes.
    class Dialogs extends NotEnoughTermsDelegate {
      protected fetchCategories = async () => categories;
      protected getOfferedGames = () =>
        getOfferedGames({ ...config.set.defaultFeatureSettings, ...features });
    }
    const rootStore = { userStore: { currentUser: { createdAt } }, categoryStore: { categories } };
    const delegate = new Dialogs(createFakeScreen({ dialogDelegate: dialogs, navigatorDelegate, rootStore }));
    // Looks at the first dialog only. A text that isn't there, or a button without an action, does
    // nothing.
    const press = (text: string) => shown[0]?.buttonList?.find((button) => button.text === text)?.onPress?.();
    const texts = () => shown[0]?.buttonList?.map(({ text }) => text);
    return { delegate, shown, listed, press, texts };
  };
  // The start of the epoch, for a learner who is surely not new.
  const longAgo = new Date(0);

  test("the other skills with work are found in the chosen word books only", () => {
    const books = [
      createBook("a", 5, some),
      createBook("b", 3, none, some),
      createBook("c", 2, none, none, some),
    ];
    const find = (skill: TypeSkillGame, names?: string[]) => {
      const { categories, ...left } = open(books).delegate.getSkillHasDueSameCategory(skill, names);
      // The keys are spread into an array, so that the books can be compared by name.
      return { ...left, categories: [...(categories?.keys() ?? [])] };
    };
    const all = { totalCountAdd: 10, totalCountCurrent: 0 };
    // Without chosen books all of them are searched: "b" has writing and "c" has speaking, while
    // "a" is the one with input itself. The total is 5 + 3 + 2 = 10, and the current count stays
    // 0.
    expect(find(INPUT)).toEqual({ ...all, typeSkillGame: [WRITING, SPEAKING], categories: ["a"] });
    // In "a" and "c" there are 5 + 2 = 7 terms, with input and speaking to do. Writing waits only
    // in "b", which is therefore the book to change to.
    expect(find(WRITING, ["a", "c"])).toEqual({
      ...all,
      totalCountCurrent: 7,
      typeSkillGame: [INPUT, SPEAKING],
      categories: ["b"],
    });
  });

  test("every way on that is offered leads somewhere", async () => {
    const calls: unknown[] = [];
    // Collects into the shared calls, so a test can press each button and then compare the whole
    // list.
    const ask = async (
      books: ObservableCategory[],
      names?: string[],
      features?: Partial<FeatureSettings>,
    ) => {
      const opened = open(books, longAgo, features);
      await opened.delegate.showNotEnoughTermsDialog({
        skill: INPUT,
        selectedCategoryNames: names,
        onPlayNotPoint: () => calls.push("for fun"),
        onPlayOtherGame: (...choice) => calls.push(choice),
        onChooseWordBook: (choice) => calls.push(choice),
      });
      return opened;
    };
    const { press, texts, listed } = await ask(
      [createBook("a", 5, some, some, some), createBook("b", 3, some)],
      ["a"],
    );
    // Pressing them all shows that no button is dead, apart from a refusal, which adds no call.
    for (const text of texts() ?? []) press(text!);
    // The calls come in the order of the buttons. "b" is offered as the other book with input
    // work, and the other game keeps the chosen book "a".
    expect(calls).toEqual(["for fun", ["b"], [ScreenName.MATCH_SCREEN, ["a"]]]);
    // Input is missing although "a" has input work: the skill that ran short isn't offered again.
    expect(listed).toEqual([WRITING, SPEAKING]);
    // Words without any work leave one way on besides the refusal; without words only a single
    // button remains.
    expect((await ask([createBook("a", 5)])).texts()).toHaveLength(2);
    expect((await ask([])).texts()).toHaveLength(1);
    // Speaking is the only work here, so the button for another game must vanish when that feature
    // is off.
    const toSpeak = [createBook("a", 5, none, none, some)];
    expect((await ask(toSpeak)).texts()).toContain("Play another game");
    expect((await ask(toSpeak, undefined, { speakingEnabled: false })).texts()).not.toContain(
      "Play another game",
    );
  });

  test("when a game can't ask for what waits, others of its skill can", async () => {
    const { delegate, shown, listed, press, texts } = open([createBook("a", 5, some)], longAgo);
    // The reason becomes the dialog's message, and since canPlayForFun says no, there is no button
    // for playing without points.
    const unfit = {
      reason: "too long",
      screenName: ScreenName.MATCH_SCREEN,
      canPlayForFun: async () => false,
    };
    const nothing = () => {};
    await delegate.showNotEnoughTermsDialog({
      skill: INPUT,
      selectedCategoryNames: undefined,
      unfit,
      onPlayNotPoint: nothing,
      onPlayOtherGame: nothing,
      onChooseWordBook: nothing,
    });
    // The game list now holds the input skill itself, unlike in the test before: the terms are
    // there, and it is this one game that can't ask them.
    press("Play another game");
    expect([shown[0]?.message, listed, texts()]).toEqual([
      "too long",
      [INPUT],
      ["Play another game", "Close"],
    ]);
  });

  // The first two rows have the same empty list and differ only in the age of the account, which
  // alone changes the words. The last row expects a message that is empty.
  test.each([
    ["a new learner", [], new Date(), /^Your word book is empty/, /Add some words first/],
    ["an old one without words", [], longAgo, /^No words yet/, /Add a few words/],
    ["one with work elsewhere", [createBook("a", 5, some)], longAgo, /is empty/, /other word books/],
    ["one who has done all", [createBook("a", 5)], longAgo, /every skill/, /^$/],
  ])("the mix game tells %s what to do", async (_, books, createdAt, title, message) => {
    const { delegate, shown } = open(books, createdAt);
    await delegate.showNotEnoughTermsMixGameDialog(undefined, () => {});
    // The list is compared as a whole, so a second dialog would fail the test as well.
    expect(shown).toEqual([
      expect.objectContaining({
        title: expect.stringMatching(title),
        message: expect.stringMatching(message),
      }),
    ]);
  });
});
