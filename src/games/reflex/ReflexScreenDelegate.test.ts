/*
 * Tests the game's rules through the real delegate, with navigation, dialogs and the learning
 * timer faked. Each game test builds a screen with createGame, starts it, waits for the first
 * question and then answers through a helper that knows which button is right. Outcomes are read
 * from the observable state, from a list of logged events and from the light boxes that were
 * opened. The last two tests skip the delegate and draw questions straight from the iterator.
 */
import { config } from "@/core/config/config";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { createFake } from "@/core/testing/createFake";
import { until } from "@/core/testing/until";
import { ENGLISH } from "@/database/testing/createLearner";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import { ObservableReflexQuestion, ReflexQuestionIterator } from "./ReflexQuestionIterator";
import {
  getReflexTime,
  isReflexAnswerCorrect,
  ObservableReflexScreen,
  ReflexScreenDelegate,
} from "./ReflexScreenDelegate";

// The spies sit on a shared object and a prototype, so without this a mocked fetch or sound would
// carry over into later tests.
afterEach(() => jest.restoreAllMocks());

/**
 * Signs a learner in and builds a delegate around fakes that record what happens. Events and light
 * boxes are kept in separate lists, so a test can check both that something happened and that
 * nothing else did.
 */
async function createGame(categoryName: string) {
  const { bus } = await signInLearner(...reviewSagas);
  const screen = new ObservableReflexScreen([categoryName]);
  const events: string[] = [];
  const log = (event: string) => () => void events.push(event);
  jest.spyOn(soundEffects, "playGameWin").mockImplementation(log("won"));
  const lightBoxes: [ScreenName, Record<string, unknown>][] = [];
  const delegate = new ReflexScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore: { setStore: { existingCurrentSetId: ENGLISH } },
      observableScreen: screen,
      dialogDelegate: createFakeDialogs({
        // Only a waiting dialog that can be closed is logged. The one shown while a game is
        // prepared has no close function, so it leaves no event.
        showWaiting: (_, onClose) => {
          // The dialog of a game under way leaves it when it is closed.
          if (onClose) events.push("waiting");
        },
        show: log("no terms"),
        showFailedDialog: log("failure"),
      }),
      navigatorDelegate: createFakeNavigator({
        showLightBox: (name, props: Record<string, unknown>) => void lightBoxes.push([name, props]),
      }),
    }),
    createFake(LearningTimerDelegate),
  );
  const { gameState } = screen;
  // Turns right or wrong into a button. If YES is right for the question, true gives YES and false
  // gives NO. If YES is wrong, true gives NO and false gives YES. Tests thus don't depend on the
  // random choice of meaning.
  const answer = (isRight: boolean) => {
    const isYes = isReflexAnswerCorrect(gameState.currentQuestion!, "YES") === isRight;
    delegate.handleSelectAnswer(isYes ? "YES" : "NO");
  };
  return { delegate, screen, gameState, events, lightBoxes, answer };
}

test("a game is won when every word was right", async () => {
  const { delegate, screen, gameState, events, answer } = await createGame("Fruit");
  delegate.startGame();
  await until(() => gameState.currentQuestion !== undefined);
  // The word book holds three words, so three right answers finish the game.
  expect(screen.gameStats.total).toBe(3);
  for (let turn = 0; turn < 3; turn++) {
    // Checked before each answer, so that a game ending too early fails here.
    expect(gameState.showResult).toBe(false);
    answer(true);
  }
  expect(gameState.showResult).toBe(true);
  expect(screen.result.grade).toBe("A");
  expect(events).toEqual(["won"]);
});

test("the first mistake ends it once, and a new one starts by itself", async () => {
  const { delegate, screen, gameState, lightBoxes, answer } = await createGame("Fruit");
  delegate.startGame();
  await until(() => gameState.currentQuestion !== undefined);
  answer(true);
  answer(false);
  // This second wrong answer must be ignored, as the game no longer waits for one. If it counted,
  // two light boxes would be listed below.
  answer(false);
  expect(lightBoxes).toEqual([
    [
      ScreenName.REFLEX_GAME_OVER_SCREEN,
      expect.objectContaining({
        title: "Wrong Answer!",
        answer: expect.stringMatching(/^“(apple|pear|plum)” means “quả .+”\.$/),
        score: 1,
      }),
    ],
  ]);
  // Calls the function handed to the box, as its restart button does.
  (lightBoxes[0]![1].restart as () => void)();
  // Starting is asynchronous, so right after the restart the state is still the cleared one. The
  // wait that follows can't be met by the old question, because the reset removed it.
  expect(gameState.started).toBe(false);
  await until(() => gameState.currentQuestion !== undefined);
  expect(screen.gameStats).toMatchObject({ score: 0, indexQuestion: 0, total: 3 });
  expect(screen.result).toMatchObject({ correctAttempts: 0, incorrectAttempts: 0 });
});

// The delegate finds an empty queue after the first fetch and explains this instead of beginning,
// so started is never set.
test("a word book without words starts no game", async () => {
  const { delegate, gameState, events } = await createGame("Poems");
  delegate.startGame();
  await until(() => events.length > 0);
  expect(events).toEqual(["no terms"]);
  expect(gameState.started).toBe(false);
});

test("the game is over when the time runs out", async () => {
  const { delegate, gameState, lightBoxes } = await createGame("Fruit");
  delegate.startGame();
  await until(() => gameState.currentQuestion !== undefined);
  // Plays the part of the countdown bar reporting that it has run to its end, so the test needn't
  // wait for the real time.
  gameState.timerCommandList.commands.at(-1)!.state = "completed";
  expect(lightBoxes).toEqual([
    [ScreenName.REFLEX_GAME_OVER_SCREEN, expect.objectContaining({ title: "Time's up!" })],
  ]);
});

test("a game whose next words can't be fetched tries once more, and ends with what was asked", async () => {
  const fetch = jest.spyOn(TermBatchDelegate.prototype, "fetch");
  const { delegate, screen, gameState, events, answer } = await createGame("Fruit");
  const term = (id: string) => ({ vocabularyId: id, vocabularyText: id, definitions: [] }) as never;
  // One word with noMore false: the queue is empty after the first question, though the game still
  // believes that more will come.
  fetch.mockResolvedValue({ vocabularyList: [term("a")], noMore: false, total: 1 });
  delegate.startGame();
  await until(() => gameState.currentQuestion !== undefined);
  // Set only once the first question is there, so the start succeeds and just the later fetches
  // fail.
  fetch.mockRejectedValue(new Error("No connection"));
  answer(true);
  await until(() => gameState.showResult);
  expect(events).toEqual(["waiting", "won"]);
  expect(gameState).toMatchObject({ showResult: true, waitingForFetching: false });
  // The first batch, one after the answer, and one more while the learner waits.
  expect(fetch).toHaveBeenCalledTimes(3);
  // Just the one question that was asked counts as answered. The failed fetches add none.
  expect(screen.gameStats.indexQuestion).toBe(1);
});

/**
 * Adds an extra field in brackets to both the word and each meaning. The tests compare with the
 * bare texts, so they also show that these fields are stripped. The id doubles as the word, which
 * lets a question be traced back to its term.
 */
const createTerm = (vocabularyId: string, ...meanings: string[]) =>
  ({
    vocabularyId,
    vocabularyText: `${vocabularyId}\n[ipa:x]`,
    definitions: meanings.map((meaning) => ({
      meaning: `${meaning}\n[example:y]`,
      definitionStatus: DefinitionStatus.ACTIVE,
    })),
  }) as unknown as SavedTerm;

// No meaning in the pool is wrong for either word, so the iterator falls back to the word's own
// meaning whichever way the random choice goes.
test("where all words mean the same, every answer is yes", () => {
  const questions = new ReflexQuestionIterator();
  questions.addVocabularyToQueueAndShuffle([createTerm("big", "to"), createTerm("large", "to")]);
  for (let turn = 0; turn < 2; turn++) {
    const question = questions.next()!;
    expect(question).toMatchObject({ randomMeaning: "to", correctMeaning: "to" });
    expect(["big", "large"]).toContain(question.vocabularyTerm);
  }
  expect(questions.next()).toBeUndefined();
});

// Plays 30 games of 6 words, 180 questions in all, because one draw would seldom meet the awkward
// cases. These are a meaning shared by two words, one differing in case and spacing, words that
// differ only by a capital, and an explanation too long to show.
test("every meaning of a word is right for it, and all that are shown can be read in time", () => {
  // Some 215 characters, well above the limit of 50 for a short meaning. As bank has two short
  // ones as well, the explanation must never be picked.
  const explanation = "ngân hàng là nơi giữ tiền và cho vay tiền, ".repeat(5);
  const terms = [
    createTerm("bank", "ngân hàng", "bờ sông", explanation),
    createTerm("shore", "bờ sông", "bờ biển"),
    createTerm("coast", "Bờ  biển", "ngân hàng"),
    createTerm("hill", "ngọn đồi"),
    createTerm("Polish", "người Ba Lan"),
    createTerm("polish", "đánh bóng"),
  ];
  const questions = new ReflexQuestionIterator();
  for (let game = 0; game < 30; game++) {
    questions.addVocabularyToQueueAndShuffle(terms);
    for (let question = questions.next(); question; question = questions.next()) {
      const { vocabularyTerm, randomMeaning } = question;
      const term = terms.find(({ vocabularyId }) => vocabularyId === vocabularyTerm)!;
      // The answer must agree with the term's full list of meanings, not just with the one drawn
      // as correct.
      expect(isReflexAnswerCorrect(question, "YES")).toBe(isMeaningOf(randomMeaning, getMeanings(term)));
      expect(randomMeaning).not.toBe(explanation.trim());
    }
  }
  // The third argument can stay empty, since the time depends on the meaning shown alone.
  const getTime = (meaning: string) => getReflexTime(new ObservableReflexQuestion("bank", meaning, ""));
  expect(getTime("ngân hàng")).toBe(config.reflex.timePerQuestion);
  expect(getTime(explanation)).toBeGreaterThan(2 * config.reflex.timePerQuestion);
});
