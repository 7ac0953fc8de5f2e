import { config } from "@/core/config/config";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import { ENGLISH } from "@/database/testing/createLearner";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { FetchVocabularyDelegate } from "../framework/fetching/FetchVocabularyDelegate";
import { GameSpeaker } from "../framework/play/GameSpeaker";
import type { SkillGameTools } from "../framework/play/SkillGameTools";
import { SpacedRepetitionCountsDelegate } from "../framework/skills/SpacedRepetitionCountsDelegate";
import { SpacedRepetitionSaveResultDelegate } from "../framework/skills/SpacedRepetitionSaveResultDelegate";
import { TimerDelegate } from "../framework/skills/TimerDelegate";
import { createMultiModel } from "./createMultiModel";
import { MultiQuestionIterator } from "./MultiQuestionIterator";
import { MultiScreenDelegate } from "./MultiScreenDelegate";
import { multiRules } from "./multiRules";

const LONG = 10_000;

/** A play with the three fruits of the learner, up to its first question. */
async function startPlay() {
  const learner = await signInLearner(...reviewSagas);
  const { bus } = learner;
  const setStore = { existingCurrentSetId: ENGLISH };
  const opened: [ScreenName, Record<string, unknown>][] = [];
  const open = (name: ScreenName, props: Record<string, unknown>) => opened.push([name, props]);
  const screen = createMultiModel("game", { selectedCategoryNames: ["Fruit"] });
  const observer = new Observer();
  const dialogDelegate = { dismiss: () => {}, show: () => {} } as unknown as DialogDelegate;
  const common = { ...config.gameCommonSettings, maxLimit: 10 };
  const gameCommonSettingsDelegate = { getCurrentSettings: () => common };
  const archive = { autoArchiveEnabled: false, spacedRepetitionLevelThreshold: 9, writingLevelThreshold: 9 };
  const points: number[] = [];
  const tools = {
    observer,
    observableLightBox: { state: LightBoxState.UNMOUNTED },
    stores: {
      globalVarStore: { dataStorage: {} },
      learningInfoStore: { learningState: { totalPoint: 0, getCurDailyInfo: () => undefined } },
    },
    navigatorDelegate: { showLightBox: open, push: open, mergeOptions: () => {}, dismissScreen: () => {} },
    dialogDelegate,
    requestDialogs: {
      showWaiting: () => {},
      showEnd: (show: (dialogs: DialogDelegate) => void) => show(dialogDelegate),
    },
    fetchVocabularyDelegate: new FetchVocabularyDelegate(
      bus,
      setStore,
      { currentUser: undefined },
      { categories: null },
      dialogDelegate,
    ),
    timerDelegate: new TimerDelegate(observer, screen),
    learningTimerDelegate: {
      startTimer: () => {},
      stopTimer: () => {},
      pauseTimer: () => {},
      resumeTimer: () => {},
      checkMatchPoint: () => true,
      updateLearningPoint: async (score: number) => void points.push(score),
    },
    speaker: new GameSpeaker(undefined, {} as never),
    gameCommonSettingsDelegate,
    gameDetailSettingsDelegate: {
      getCurrentSettings: () => ({
        playWithContextMulti: true,
        playWithDefMulti: true,
        playAudioMulti: true,
      }),
    },
    saveResultDelegate: new SpacedRepetitionSaveResultDelegate(
      bus,
      setStore,
      screen.vocabularyList,
      screen.feedbackListState.feedbackList,
      { getCurrentSettings: () => archive },
    ),
    countsDelegate: new SpacedRepetitionCountsDelegate(bus, setStore, gameCommonSettingsDelegate),
    playGameWin: () => {},
  } as unknown as SkillGameTools;
  const delegate = new MultiScreenDelegate(screen, tools, multiRules, new MultiQuestionIterator());
  const { gameState, gameStats, result } = screen;
  const until = async (condition: () => boolean) => {
    for (let turn = 0; !condition() && turn < 200; turn++) await jest.advanceTimersByTimeAsync(10);
    expect(condition()).toBe(true);
  };
  const answer = (isRight: boolean) => {
    const { randomAnswers = [], vocabularyTerm } = gameState.currentQuestion ?? {};
    const index = randomAnswers.findIndex((text) => (text === vocabularyTerm) === isRight);
    delegate.handleSelectAnswer(randomAnswers[index]!, index);
  };
  const goOn = () => jest.advanceTimersByTimeAsync(LONG);

  delegate.startGame();
  await until(() => gameState.isReview);
  delegate.goPlayGame();
  await until(() => gameState.currentQuestion !== undefined);
  return { ...learner, delegate, screen, gameState, gameStats, result, opened, points, answer, goOn, until };
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

test("three right answers end the play, are saved, and count once each", async () => {
  const game = await startPlay();
  const asked = new Set<string>();
  for (let turn = 0; turn < 3; turn++) {
    asked.add(game.gameState.currentQuestion!.questionId);
    game.answer(true);
    game.answer(true);
    await game.goOn();
  }
  const { scorePerWordFirst } = config.multi;
  expect(asked.size).toBe(3);
  expect(game.gameStats).toMatchObject({ indexQuestion: 3, score: 3 * scorePerWordFirst });
  expect(game.result).toMatchObject({ correctAttempts: 3, incorrectAttempts: 0 });
  expect(game.gameState.showResult).toBe(true);
  expect(game.points).toEqual([3 * scorePerWordFirst]);
  await game.until(() => game.screen.counts !== undefined);
  expect(game.screen.counts).toEqual({ due: 0, new: 0 });
});

test("a wrong answer brings the same term back for fewer points, and the third one ends the game", async () => {
  const game = await startPlay();
  const { questionId } = game.gameState.currentQuestion!;
  game.answer(false);
  await game.goOn();
  expect(game.gameState.currentQuestion!.questionId).toBe(questionId);
  game.answer(true);
  await game.goOn();
  expect(game.gameStats).toMatchObject({
    heart: 1,
    indexQuestion: 1,
    score: config.multi.scorePerWordSecond,
  });
  expect(game.result).toMatchObject({ correctAttempts: 0, incorrectAttempts: 1 });

  game.answer(false);
  await game.goOn();
  game.answer(false);
  expect(game.gameStats.heart).toBe(2);
  expect(game.opened).toEqual([
    [ScreenName.GAME_OVER_SCREEN, expect.objectContaining({ title: strings.Game_stopped, inCorrect: 2 })],
  ]);
});

test("a paused or abandoned play asks nothing more", async () => {
  const game = await startPlay();
  const first = game.gameState.currentQuestion;
  game.answer(true);
  game.delegate.pause();
  await game.goOn();
  expect(game.gameState.currentQuestion).toBe(first);
  (game.opened[0]![1].continue as () => void)();
  const second = game.gameState.currentQuestion;
  expect(second).not.toBe(first);
  game.answer(true);
  game.delegate.quit();
  await game.goOn();
  expect(game.gameState.currentQuestion).toBe(second);
});

test("a new play keeps the word books and the way of playing", async () => {
  const game = await startPlay();
  game.gameStats.isPlayNotPoint = true;
  game.answer(false);
  game.delegate.restart();
  expect(game.gameStats).toMatchObject({ isPlayNotPoint: true, heart: 0, score: 0 });
  expect(game.gameState.currentQuestion).toBeUndefined();
  await game.until(() => game.gameState.isReview);
  expect(game.screen.selectedCategoryNames).toEqual(["Fruit"]);
});
