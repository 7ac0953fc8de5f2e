/*
 * Builds a playable skill game for tests out of real delegates and small fakes, and plays it up to
 * its first question. A learner is signed in with sagas that answer requests on a shared bus, then
 * the screen model is created, then the tools that the game's delegate works with. What the game
 * does to the outside is collected in plain arrays: opened screens, spoken texts and points. The
 * returned helpers move the fake clock or end the countdown, so a test decides when the game goes
 * on.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { Observer } from "@/core/observer/Observer";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { createFake } from "@/core/testing/createFake";
import { ENGLISH } from "@/database/testing/createLearner";
import { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import { AdAfterLessonDelegate } from "@/exercises/play/AdAfterLessonDelegate";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { SkillGameModel } from "@/exercises/play/SkillGameModel";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { GameCommonSettings } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import { createSilentSpeaker } from "@/state/speech/testing/createSilentSpeaker";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { ManageSaga } from "@/wordbook/sagas/ManageSaga";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { SkillGameTools } from "../play/createSkillGameTools";
import type { SkillGame } from "../play/SkillGame";
import type { SkillGameDelegate } from "../play/SkillGameDelegate";

/** Longer than any answer stays in view. */
const LONG = 10_000;

/** Every term is said in one video. */
class FakeWordHuntSaga extends ProtectedSaga {
  /**
   * Answers a search at once with a single hit whose line contains the searched text, so a clip is
   * found whatever the term is. The text also serves as id and file name, which keeps the hits of
   * different terms apart.
   */
  run() {
    return [
      serve({ request: ActionType.API_VIDEO__SEARCH_WORD }, ({ text }) => {
        const line = { seq: 1, transcript: `One ${text}, please.`, cueStart: 1000, cueEnd: 3000 };
        const hit = {
          _id: text,
          title: text,
          image: "",
          totalHits: 1,
          hits: [line],
          video: { file: `/videos/${text}.mp4` },
        };
        return { data: [hit] };
      }),
    ];
  }
}

/**
 * What a test can change about the play. Without options the game reads aloud, uses the common
 * settings with a limit of 10 and goes past the cards to the first question.
 */
export interface GameOptions {
  common?: Partial<GameCommonSettings>;
  /** The learner's switch for all games. */
  readsAloud?: boolean;
  /** Changes the terms before they are fetched. */
  prepare?(learner: Awaited<ReturnType<typeof signInLearner>>): Promise<unknown>;
  /** Stops before the first question: at the cards, or at the dialog that comes in their place. */
  staysAtCards?: boolean;
}

/** A play with the three fruits of the learner, up to its first question. Needs fake timers. */
export async function startSkillGame<
  // biome-ignore lint/suspicious/noExplicitAny: each game has questions of its own
  Screen extends SkillGameModel<any>,
  // biome-ignore lint/suspicious/noExplicitAny: as above
  Delegate extends SkillGameDelegate<any, any, any>,
>(
  {
    rules,
    createModel,
    createDelegate,
  }: Pick<SkillGame<Screen, Delegate>, "rules" | "createModel" | "createDelegate">,
  options: GameOptions = {},
) {
  // The sagas are handed over at sign-in, so the requests of `prepare` and of the game itself
  // already find someone to answer them.
  const learner = await signInLearner(
    ...reviewSagas,
    (services) => new ManageSaga(services),
    () => new FakeWordHuntSaga(),
  );
  // Has to be awaited here: the terms are fetched by `startGame` further down, and later changes
  // would come too late for the play.
  await options.prepare?.(learner);
  const { bus } = learner;
  const setStore = {
    existingCurrentSetId: ENGLISH,
    existingCurrentSet: { learningLanguageCode: "en" },
  };
  const opened: [ScreenName, Record<string, unknown>][] = [];
  // Light boxes, modals and pushed screens all end up in this one list, in the order in which they
  // are opened.
  const open = (name: ScreenName, props: Record<string, unknown>) => opened.push([name, props]);
  const screen = createModel({ selectedCategoryNames: ["Fruit"] });
  const observer = new Observer();
  // Dismissing calls the follow-up at once, since no closing animation would ever report its end
  // here.
  const dialogDelegate = createFakeDialogs({
    dismiss: (then?: () => void) => then?.(),
  });
  // Later entries win: a `maxLimit` in the options replaces the 10, which in turn replaces the
  // configured one.
  const common = { ...config.gameCommonSettings, maxLimit: 10, ...options.common };
  const heard: string[] = [];
  // Goes through the real speaker logic, while the silent speaker underneath is given `heard` to
  // note the texts in. The switch is read through a function, and `??` lets an explicit false
  // count.
  const speaker = new GameSpeaker(
    createSilentSpeaker(heard),
    setStore,
    undefined,
    () => options.readsAloud ?? true,
  );
  const gameCommonSettingsDelegate = { getCurrentSettings: () => common };
  // Archiving is off, so terms don't drop out of the learner's list by themselves during a play.
  const archive = { autoArchiveEnabled: false, spacedRepetitionLevelThreshold: 9, writingLevelThreshold: 9 };
  const points: number[] = [];
  const userStore = { currentUser: undefined, settings: { globalAutoArchive: archive } };
  const opener = createFakeScreen({
    eventBus: bus,
    dialogDelegate,
    rootStore: { setStore, userStore, categoryStore: { categories: null } },
  });
  // Reads the vocabulary and the grades from the screen when it is called. Taking them here,
  // before the fetch, could hand over lists from before the game has begun.
  const createSaveResultDelegate = (skill: TypeSkillGame) =>
    new SkillSaveResultDelegate(opener, skill, screen.vocabularyList, screen.gradeListState.gradeList);
  // Holds just the tools that the games are expected to touch. The cast through unknown silences
  // the compiler about the rest, so a game that starts using another tool finds undefined here
  // until it is added.
  const tools = {
    eventBus: bus,
    observer,
    rootStore: {
      setStore,
      globalVarStore: { dataStorage: {} },
      learningInfoStore: { learningState: { totalPoint: 0, getCurDailyInfo: () => undefined } },
    },
    navigatorDelegate: {
      showLightBox: open,
      showModal: open,
      push: open,
      mergeOptions: () => {},
      dismissScreen: () => {},
    },
    dialogDelegate,
    requestDialogs: {
      showWaiting: () => {},
      // Shows the end dialog straight away with the same fake dialogs, so it is counted among
      // `dialogs` like the others.
      showEnd: (show: (dialogs: DialogDelegate) => void) => show(dialogDelegate),
    },
    fetchVocabularyDelegate: new FetchVocabularyDelegate(opener),
    timerDelegate: new TimerDelegate(observer, screen),
    adAfterLessonDelegate: createFake(AdAfterLessonDelegate),
    learningTimerDelegate: {
      startTimer: () => {},
      stopTimer: () => {},
      pauseTimer: () => {},
      resumeTimer: () => {},
      // Points are always due, whatever the learning time, so that each update reaches `points`.
      checkMatchPoint: () => true,
      updateLearningPoint: async (score: number) => void points.push(score),
    },
    speaker,
    gameCommonSettingsDelegate,
    gameDetailSettingsDelegate: {
      // All kinds of questions are switched on; what a game asks then depends on its terms and the
      // common settings.
      getCurrentSettings: () => ({
        playWithContextMulti: true,
        playWithDefMulti: true,
        playAudioMulti: true,
        playAudioFill: true,
        playAudioWc: true,
        playAudioRearrange: true,
      }),
    },
    createSaveResultDelegate,
    countsDelegate: new SkillCountsDelegate(opener, rules.skill),
    termClipDelegate: new TermClipDelegate(bus),
    params: {},
  } as unknown as SkillGameTools;
  const delegate = createDelegate(screen, tools);
  const { gameStats, result } = screen;
  const gameState: Screen["gameState"] = screen.gameState;
  // Moves the clock in steps of 10 ms until the condition holds, at most 200 times, which is 2000
  // ms of fake time. The expectation at the end makes a test fail here rather than go on with a
  // game that is stuck. A condition that already holds costs no time.
  const until = async (condition: () => boolean) => {
    for (let turn = 0; !condition() && turn < 200; turn++) await jest.advanceTimersByTimeAsync(10);
    expect(condition()).toBe(true);
  };
  const goOn = () => jest.advanceTimersByTimeAsync(LONG);

  /** As the time bar does when it has run down. */
  const runOutOfTime = () =>
    runInAction(() => {
      // Earlier countdowns stay in the list, so the latest one is looked up from the end. Without
      // a countdown nothing happens.
      const { commands } = screen.gameState.timerCommandList;
      const countdown = commands.findLast(({ kind }) => kind === "scaleX");
      if (countdown) countdown.state = "completed";
    });

  delegate.startGame();
  // A game without cards to show answers with a dialog instead; waiting for either keeps such a
  // start from running into the limit.
  await until(() => gameState.isReview || dialogDelegate.show.mock.calls.length > 0);
  // Leaving the cards is the learner's step, done here by `goPlayGame`. The question may come
  // later, hence the second wait.
  if (!options.staysAtCards) {
    delegate.goPlayGame();
    await until(() => gameState.currentQuestion !== undefined);
  }
  const dialogs = dialogDelegate.show.mock.calls;
  // The arrays are handed out themselves, not as copies, so a test sees what is added to them
  // while it plays on.
  return {
    ...learner,
    delegate,
    screen,
    gameState,
    gameStats,
    result,
    opened,
    dialogs,
    points,
    heard,
    goOn,
    runOutOfTime,
    until,
  };
}
