/*
 * Tests the quizzes through their delegates and observable models, with fake screens, navigators
 * and dialogs in place of a rendered app. As no view runs, the tests do the view's part
 * themselves: they end animations, complete the countdown and change the screen state, and the
 * delegates react to that. Questions may come in any order, so the tests read the current question
 * instead of expecting a certain word.
 */
import { runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { ENGLISH } from "@/database/testing/createLearner";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { createSilentSpeaker } from "@/state/speech/testing/createSilentSpeaker";
import type { ParamsFor } from "@/ui-framework/containers/ScreenParams";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import type { QuizTerm } from "./formatQuizTerms";
import { MultipleChoiceQuestionIterator } from "./multiple-choice/MultipleChoiceQuestionIterator";
import {
  ObservableQuizMultipleChoiceScreen,
  QuizMultipleChoiceScreenDelegate,
} from "./multiple-choice/QuizMultipleChoiceScreenDelegate";
import { ObservableQuizScreen, QuizScreenDelegate } from "./start/QuizScreenDelegate";
import { ObservableQuizWritingScreen, QuizWritingScreenDelegate } from "./writing/QuizWritingScreenDelegate";

/**
 * Each word doubles as its own id, so expected ids can be written as plain words. The three
 * meanings differ, which gives a multiple choice question two wrong answers without any `others`.
 */
const terms: QuizTerm[] = [
  ["apple", "quả táo"],
  ["pear", "quả lê"],
  ["plum", "quả mận"],
].map(([vocabularyTerm = "", meaning = ""]) => ({
  vocabularyId: vocabularyTerm,
  vocabularyTerm,
  meaning,
  meanings: [meaning],
  pronunciation: "",
  audio_f: "",
  audio_m: "",
  lastWrittenAt: null,
}));

// A row holds the title, the stored vocabulary pool, the chosen categories, the delegate method to
// call and the sorted ids expected. `undefined` stands for a quiz that did not open because a
// dialog came up instead.
test.each([
  ["all words", "active", ["Fruit"], "startWritingQuiz", ["apple", "pear", "plum"]],
  ["learned words only", "learned", ["Fruit"], "startMultipleChoiceQuiz", ["apple", "pear"]],
  ["no words", "learned", ["Poems"], "startWritingQuiz", undefined],
] as const)("a quiz asks for %s", async (_, vocabularyPool, categories, start, expected) => {
  const { bus } = await signInLearner(...reviewSagas);
  const existingCurrentSet = {
    // Only the vocabulary pool is answered; any other setting comes back as undefined.
    getSetting: (name: SetExtraDataName) =>
      name === SetExtraDataName.QUIZ_VOCABULARY_POOL ? vocabularyPool : undefined,
  };
  // Settles with whichever happens first: a quiz screen is pushed, which gives its word ids, or a
  // dialog is shown, which gives undefined. Waiting for the push alone would hang in the row
  // without words.
  const opened = new Promise<unknown>((resolve) => {
    const delegate = new QuizScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore: { setStore: { existingCurrentSetId: ENGLISH, existingCurrentSet } },
        observableScreen: new ObservableQuizScreen(categories),
        dialogDelegate: createFakeDialogs({ show: () => resolve(undefined) }),
        navigatorDelegate: createFakeNavigator({
          // Sorted because the order in which the words are drawn is not part of the expectation.
          push: (_, { vocabularyList }: { vocabularyList: QuizTerm[] }) =>
            resolve(vocabularyList.map(({ vocabularyId }) => vocabularyId).sort()),
        }),
      }),
    );
    delegate[start]();
  });
  expect(await opened).toEqual(expected);
});

test("every pick of multiple choice is an attempt, and a new quiz waits until the old one has gone", () => {
  const startAgain = jest.fn();
  const passedProps = { vocabularyList: terms, others: [], startMultipleChoiceQuiz: startAgain };
  const screen = new ObservableQuizMultipleChoiceScreen(passedProps);
  const { multipleChoiceFormState: formState, multipleChoiceResult: result } = screen;
  screen.screenState = ScreenState.MOUNTED;
  const delegate = new QuizMultipleChoiceScreenDelegate(
    createFakeScreen({ passedProps, observableScreen: screen }),
  );
  // Plays the view's part at the end of an animation. The form waits for this reset before it goes
  // on, so without it the quiz would stay on the first question.
  const endAnimation = () =>
    runInAction(() => {
      formState.containerAnimation = null;
    });

  // Can be read once for the whole loop, since a wrong pick leaves the question in place. Three
  // answers less the correct one make two wrong picks.
  const { answers, correctAnswer } = formState.currentQuestion;
  for (const wrong of answers.filter((answer) => answer !== correctAnswer)) {
    delegate.handleSelectAnswer(wrong);
    expect(formState.containerAnimation).toBe("shake");
    endAnimation();
  }
  // Both wrong picks were counted, yet neither moved the quiz on.
  expect(formState.currentQuestionIndex).toBe(0);
  for (let index = 0; index < 3; index++) {
    delegate.handleSelectAnswer(formState.currentQuestion.correctAnswer);
    // A second touch while the question fades out.
    delegate.handleSelectAnswer(formState.currentQuestion.correctAnswer);
    // Still the old index after two touches: the change waits for the animation, and the second
    // touch is ignored. Six touches in the loop therefore make three correct attempts.
    expect(formState.currentQuestionIndex).toBe(index);
    expect(screen.shouldShowResult.get()).toBe(false);
    endAnimation();
  }
  expect(screen.shouldShowResult.get()).toBe(true);
  // Three correct out of five attempts are 60 percent. Had the second touches counted, it would be
  // six out of eight, or 75.
  expect(result).toMatchObject({ correctAttempts: 3, incorrectAttempts: 2, correctPercentage: 60 });

  delegate.takeAnotherQuiz();
  // The screen is still mounted here, so asking for another quiz has only been noted. The change
  // to UNMOUNTED below sets it off, and exactly once.
  expect(startAgain).not.toHaveBeenCalled();
  runInAction(() => {
    screen.screenState = ScreenState.UNMOUNTED;
  });
  expect(startAgain).toHaveBeenCalledTimes(1);
});

test("no meaning of a word is offered as wrong, and few words get wrong answers from others", () => {
  const create = (vocabularyTerm: string, ...meanings: string[]): QuizTerm => ({
    ...terms[0]!,
    vocabularyTerm,
    meaning: meanings[0]!,
    meanings,
  });
  // The second meaning equals that of "bank" except for the capital letter, so the comparison has
  // to ignore case to keep "ngân hàng" from being offered as wrong.
  const coast = create("coast", "bờ biển", "Ngân hàng");
  const bank = create("bank", "ngân hàng");
  const hill = create("hill", "ngọn đồi");
  // These meanings contain the word itself. With the name blanked out, both read "_____ (tên
  // người)", so one cannot serve as a wrong answer to the other and "hill" has to fill in.
  const names = ["Michael", "Anna"].map((name) => create(name, `${name} (tên người)`));
  const ask = (words: QuizTerm[], others: QuizTerm[]) => new MultipleChoiceQuestionIterator(words, others);
  const questions = ask([coast, bank], [hill]);
  // Moves on to "coast", wherever it was placed. The test relies on it being among the questions,
  // which holds because "hill" supplies a wrong answer.
  while (questions.current().vocabularyTerm !== "coast") questions.next();
  expect([...questions.current().answers].sort()).toEqual(["bờ biển", "ngọn đồi"]);
  // What names its word would be found without knowing it.
  expect([...ask(names, [hill]).current().answers].sort()).toEqual(["_____ (tên người)", "ngọn đồi"]);
  // A word without any wrong answer is not asked. "bank" shares a meaning with "coast" and leaves
  // 0 questions, while "hill" differs and leaves 1.
  expect([ask([coast], [bank]), ask([coast], [hill])].map((quiz) => quiz.getNumberOfQuestions())).toEqual([
    0, 1,
  ]);
});

// Takes four words through four outcomes: one known, one written after hints, one heard first and
// one skipped. Each must end up in the right list of the result.
test("the writing quiz tells apart what was known, what took a hint and what was skipped", async () => {
  // The quiz goes on after a delay, which `goOn` skips by moving the fake clock.
  jest.useFakeTimers();
  // A fourth word, so that each outcome gets one of its own. It keeps the meaning of "apple", but
  // has its own id, by which the result lists are compared.
  const lime = { ...terms[0]!, vocabularyId: "lime", vocabularyTerm: "lime" };
  const vocabularyList = [...terms, lime];
  const settings = { writingAutoShowKeyboard: true, writingHighlightOnError: true };
  const screen = new ObservableQuizWritingScreen(vocabularyList, settings);
  const { writingFormState: formState, writingResult, shouldShowResult } = screen;
  const sheets: ParamsFor<ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET>[] = [];
  const navigatorDelegate = createFakeNavigator({
    showLightBox: (_, sheet: (typeof sheets)[number]) => void sheets.push(sheet),
  });
  const delegate = new QuizWritingScreenDelegate(
    createFakeScreen({
      passedProps: { vocabularyList, startWritingQuiz: () => {} },
      rootStore: {
        userStore: { settings: { gameSettings: {} } },
        setStore: { existingCurrentSet: { learningLanguageCode: "en" } },
      },
      observableScreen: screen,
      navigatorDelegate,
    }),
    new GameSpeaker(createSilentSpeaker(), { existingCurrentSet: { learningLanguageCode: "en" } }),
  );
  delegate.startTimer();
  // Completes the newest `scaleX` command, as the view would when the countdown bar has run down.
  // The search goes from the end because older commands of that kind may still be in the list.
  const runOutOfTime = () =>
    runInAction(() => {
      const countdown = formState.timerCommandList.commands.findLast(({ kind }) => kind === "scaleX");
      if (countdown) countdown.state = "completed";
    });
  // A function, as the current question changes with each `goOn`.
  const getTerm = () => formState.currentQuestion.testingVocabulary.vocabularyTerm;
  // Both steps are needed: the clock has to pass the delay, and then the fade-out has to be
  // reported as finished before the next question is set up.
  const goOn = async () => {
    await jest.advanceTimersByTimeAsync(5000);
    runInAction(() => {
      formState.shouldRunFadeOutAnimation = false;
    });
  };

  const known = getTerm();
  // The first two letters are a correct beginning, hence "partial". None of the four words starts
  // with "x", hence "incorrect". Neither attempt keeps the word from counting as known later.
  delegate.setAnswer(false, known.slice(0, 2));
  expect(formState.verdict).toBe("partial");
  delegate.setAnswer(false, "x");
  expect(formState.verdict).toBe("incorrect");
  delegate.formDelegate.onMultiLine(true);
  delegate.setAnswer(true, known);
  // Even with the answer marked as running over several lines, a correct one opens no sheet.
  expect(navigatorDelegate.showLightBox).not.toHaveBeenCalled();
  // Skipping after the correct answer must not turn the word into a skipped one: it is expected
  // among those without hints at the end.
  delegate.skip();
  await goOn();

  const helped = getTerm();
  const { formDelegate } = delegate;
  // Hints grow from one letter to three and then to the whole word. For "pear" they read "p__",
  // "pea__" and "pear".
  formDelegate.showHint();
  expect(formState.currentHint).toBe(`${helped[0]}__`);
  formDelegate.showHint();
  expect(formState.currentHint).toBe(`${helped.slice(0, 3)}__`);
  formDelegate.showHint();
  expect(formState.currentHint).toBe(helped);
  delegate.setAnswer(true, helped);
  await goOn();

  // Heard before it was written, and not handed in when the time was up.
  const heard = getTerm();
  // Hearing the word counts as a hint, so it lands beside `helped` although no letters were shown.
  formDelegate.recordHeard();
  formDelegate.type(heard, true);
  // When time is up, the typed text is judged as it stands, and here it is correct.
  runOutOfTime();
  expect(formState.verdict).toBe("correct");
  await goOn();

  const skipped = getTerm();
  // Hints belong to one question. Those used for earlier words must not carry over, or this word
  // would start with help.
  expect(formState).toMatchObject({ currentHint: "", numOfHintsUsedForCurrentQuestion: 0 });
  // A long answer that is wrong opens the sheet, whose skip counts as one.
  formDelegate.onMultiLine(true);
  delegate.setAnswer(false, "a very long answer");
  expect(sheets).toMatchObject([{ text: "a very long answer" }]);
  sheets[0]?.onSkip();
  // The last question has been skipped, but the result waits for the delay and the fade-out like
  // any other step.
  expect(shouldShowResult.get()).toBe(false);
  await goOn();
  expect(shouldShowResult.get()).toBe(true);
  expect(writingResult.vocabularyIdsWithNoHintsUsed.slice()).toEqual([known]);
  expect(writingResult.vocabularyIdsWithHintsUsed.slice()).toEqual([helped, heard]);
  expect(writingResult.skippedVocabularyIds.slice()).toEqual([skipped]);
  // Only the word known without hints counts as correct: one of four is 25 percent. The two with
  // hints and the skipped one do not add to it.
  expect(writingResult.graded.correctPercentage).toBe(25);
  // Gives the real clock back, so that later tests in this file are not left waiting on a fake
  // one.
  jest.useRealTimers();
});
