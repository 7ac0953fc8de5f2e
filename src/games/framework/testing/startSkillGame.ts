import { config } from "@/core/config/config";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { Observer } from "@/core/observer/Observer";
import { ENGLISH } from "@/database/testing/createLearner";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { SkillGame } from "../play/defineSkillGame";
import { GameSpeaker } from "../play/GameSpeaker";
import type { SkillGameDelegate } from "../play/SkillGameDelegate";
import type { SkillGameModel } from "../play/SkillGameModel";
import type { SkillGameTools } from "../play/SkillGameTools";
import { skillTable } from "../play/skillTable";
import { TimerDelegate } from "../skills/TimerDelegate";

/** Longer than any answer stays in view. */
const LONG = 10_000;

/** A play with the three fruits of the learner, up to its first question. Needs fake timers. */
export async function startSkillGame<
  // biome-ignore lint/suspicious/noExplicitAny: each game has questions of its own
  Screen extends SkillGameModel<any>,
  // biome-ignore lint/suspicious/noExplicitAny: as above
  Delegate extends SkillGameDelegate<any, any, any>,
>({
  rules,
  createModel,
  createDelegate,
}: Pick<SkillGame<Screen, Delegate>, "rules" | "createModel" | "createDelegate">) {
  const learner = await signInLearner(...reviewSagas);
  const { bus } = learner;
  const setStore = {
    existingCurrentSetId: ENGLISH,
    existingCurrentSet: { learningLanguageCode: "en" },
  };
  const opened: [ScreenName, Record<string, unknown>][] = [];
  const open = (name: ScreenName, props: Record<string, unknown>) => opened.push([name, props]);
  const screen = createModel("game", { selectedCategoryNames: ["Fruit"] });
  const observer = new Observer();
  const dialogDelegate = createFakeDialogs({
    dismiss: (then?: () => void) => then?.(),
  });
  const common = { ...config.gameCommonSettings, maxLimit: 10 };
  const gameCommonSettingsDelegate = { getCurrentSettings: () => common };
  const archive = { autoArchiveEnabled: false, spacedRepetitionLevelThreshold: 9, writingLevelThreshold: 9 };
  const points: number[] = [];
  const { CountsDelegate } = skillTable[rules.skill];
  const createSaveResultDelegate = (skill: TypeSkillGame) =>
    new skillTable[skill].SaveResultDelegate(
      bus,
      setStore,
      screen.vocabularyList,
      screen.feedbackListState.feedbackList,
      { getCurrentSettings: () => archive },
    );
  const tools = {
    eventBus: bus,
    observer,
    stores: {
      setStore,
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
    saveResultDelegate: createSaveResultDelegate(rules.skill),
    createSaveResultDelegate,
    countsDelegate: new CountsDelegate(bus, setStore, gameCommonSettingsDelegate),
    saysAnswers: () => true,
    playGameWin: () => {},
  } as unknown as SkillGameTools;
  const delegate = createDelegate(screen, tools);
  const { gameStats, result } = screen;
  const gameState: Screen["gameState"] = screen.gameState;
  const until = async (condition: () => boolean) => {
    for (let turn = 0; !condition() && turn < 200; turn++) await jest.advanceTimersByTimeAsync(10);
    expect(condition()).toBe(true);
  };
  const goOn = () => jest.advanceTimersByTimeAsync(LONG);

  delegate.startGame();
  await until(() => gameState.isReview);
  delegate.goPlayGame();
  await until(() => gameState.currentQuestion !== undefined);
  return { ...learner, delegate, screen, gameState, gameStats, result, opened, points, goOn, until };
}
