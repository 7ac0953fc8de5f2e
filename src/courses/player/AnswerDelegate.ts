/*
 * Stands between a question and the rest of the player. An answer is taken once, scored, and then
 * held in view while the right answer is spoken, before the flow is asked for the next question,
 * the same one or the end of a test. The lock for this is isCheckingAnswer in the screen's model,
 * which the views read too. The other members hand the question what it needs from the tools, the
 * model and the stores, or lead out of it to an explanation, a poll or a video.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { sleep } from "@/core/utils/sleep";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { type ShowGlobalTrans, showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import type { MarkedPhrase } from "@/video/detail/VideoDetailParams";
import type { CourseContext } from "../records/CourseContext";
import type { CourseGameParams } from "./CourseGameParams";
import type { LessonClip } from "./clips/createClip";
import type { LessonClipDelegate } from "./clips/LessonClipDelegate";
import type { PlayerTools } from "./createPlayerTools";
import type { SpokenText } from "./list/QuestionPrompt";
import { ModeCourseGame } from "./ModeCourseGame";
import { formatDataPoll, type PollShares } from "./multi/formatDataPoll";
import type { ObservableCourseGameScreen, PlayerScreen } from "./ObservableCourseGameScreen";
import type { AnswerExplanation, QuestionPlayer, RightAnswerOptions } from "./QuestionPlayer";
import type { ObservableQuestionAids } from "./views/ObservableQuestionAids";

/** The words to mark in a video. The longest come first: a phrase is found before the word that it begins with. */
export function parseContextsToPlayVideo(contexts: readonly CourseContext[]): MarkedPhrase[] {
  // The first context with a phrase wins, and later ones with the same wordP are dropped. Hidden
  // contexts and those without a wordP don't count.
  const phrases = new Map<string, MarkedPhrase>();
  for (const { hidden, wordP, def, trans } of contexts)
    if (!hidden && wordP && !phrases.has(wordP)) phrases.set(wordP, { wordP, def, trans });
  // With "get" and "get up" the lengths are 3 and 6, so "get up" comes first. The sort is stable:
  // phrases of equal length keep the order of the contexts.
  return [...phrases.values()].sort((one, other) => other.wordP.length - one.wordP.length);
}

/** How long an answer stays in view at least, and how long the lesson waits at most for its sound. */
const ANSWER = { shortest: 800, longest: 6000 };

/**
 * What happens after an answer is left to these callbacks; the delegate only decides when to call
 * them.
 */
interface Flow {
  /** Asks what comes next: the same question again, if it was not passed. */
  next(): void;
  /** The last heart of a test is gone. */
  stopTest(): void;
  setSkipSpeak(): void;
  leaveOut(): void;
  /** The full time again, where there is a countdown. */
  startCountdown(): void;
  /**
   * Has to be called with false after true, or the countdown stays still.
   */
  holdClock(isHeld: boolean): void;
  keepProgress(): void;
}

/** Takes the answers to the question in view, and serves its delegate. */
export class AnswerDelegate implements QuestionPlayer {
  private readonly model: ObservableCourseGameScreen;

  constructor(
    private readonly screen: PlayerScreen,
    private readonly tools: PlayerTools,
    private readonly flow: Flow,
  ) {
    this.model = screen.observableScreen;
  }

  /**
   * Kept at once and not only with the next question, so that a failure still counts if the app
   * ends right after it.
   */
  readonly setQuestFalse = () => {
    this.tools.scorer.setQuestFalse();
    this.flow.keepProgress();
  };
  readonly getQuestFalse = () => this.tools.scorer.getQuestFalse();
  readonly setFalseHitEnter = () => {
    this.tools.scorer.setFalseHitEnter();
    this.flow.keepProgress();
  };
  readonly getFalseHitEnter = () => this.tools.scorer.getFalseHitEnter();
  readonly updateIndexFromFlashCard = (isLast: boolean) => this.tools.scorer.updateIndexFromFlashCard(isLast);
  readonly setSkipSpeak = () => this.flow.setSkipSpeak();
  readonly leaveOut = () => this.flow.leaveOut();
  readonly holdClock = (isHeld: boolean) => this.flow.holdClock(isHeld);

  get eventBus(): EventBus {
    return this.screen.eventBus;
  }

  get dialogDelegate(): DialogDelegate {
    return this.screen.dialogDelegate;
  }

  get params(): CourseGameParams {
    return this.model.params;
  }

  get speaker(): GameSpeaker {
    return this.tools.speaker;
  }

  get clips(): LessonClipDelegate {
    return this.tools.clips;
  }

  get aids(): ObservableQuestionAids {
    return this.model.aids;
  }

  /**
   * Undefined in a demo, which leaves the words there without a translation to open.
   */
  get showGlobalTrans(): ShowGlobalTrans | undefined {
    return this.params.isDemo ? undefined : showGlobalTrans;
  }

  get userId(): string {
    return this.screen.rootStore.userStore.currentUser?.userId ?? "";
  }

  get photoURL(): string | undefined {
    return this.screen.rootStore.userStore.currentUser?.photoURL || undefined;
  }

  get isChecking(): boolean {
    return this.model.isCheckingAnswer;
  }

  get languageCode(): string {
    return this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
  }

  /**
   * The reward comes before next, so the score is up to date when the flow moves on. A silent
   * answer skips both the sound and the shortest time in view.
   */
  readonly handleAnswerCorrect = (options: RightAnswerOptions = {}): void => {
    if (!this.takeAnswer()) return;
    this.tools.scorer.reward(options);
    if (options.isSilent) this.flow.next();
    else this.playCorrect(this.flow.next);
  };

  /**
   * The failure is noted before a heart is taken, so it is kept even when this was the last heart.
   * In that case the test stops at once, without the right answer being spoken. With stays, the
   * same question opens again instead of the flow choosing one.
   */
  readonly handleAnswerInCorrect = (stays = false): void => {
    if (!this.takeAnswer()) return;
    this.setQuestFalse();
    if (!this.tools.scorer.takeHeart()) this.flow.stopTest();
    else this.playCorrect(stays ? this.askOn : this.flow.next);
  };

  /**
   * Goes round takeAnswer: a heart is lost, but the question stays open and no failure is noted
   * for it.
   */
  readonly setHeartAndCheckOver = (): void => {
    if (!this.tools.scorer.takeHeart()) this.flow.stopTest();
  };

  readonly showExplain = (explanation: AnswerExplanation, onClose: () => void): void => {
    this.holdClock(true);
    this.clips.pauseVideo();
    runInAction(() => {
      this.model.explanation = { ...explanation, onClose };
    });
  };

  readonly closeExplanation = (): void => {
    // Read before it is cleared, since the callback is stored in it. The clock runs again before
    // onClose is called, so a callback that holds it anew has the last word.
    const { explanation } = this.model;
    runInAction(() => {
      this.model.explanation = undefined;
    });
    this.holdClock(false);
    explanation?.onClose();
  };

  readonly vote = async (
    questionId: string,
    option: number,
    options: number,
  ): Promise<PollShares | undefined> => {
    const { isDemo = false, idLesson } = this.model.params;
    const { eventBus, rootStore } = this.screen;
    // Only a connection known to be missing stops the vote; while the state is still undefined the
    // request is tried.
    if (isDemo || rootStore.networkStore.isConnected === false) return undefined;
    const payload = { key: `${idLesson}-${questionId}`, option, isDemo };
    // A failed request gives undefined like a demo does, so the caller has one case to handle.
    // Lesson 12 and question "a" make the key "12-a".
    const result = await eventBus
      .request(ActionType.COURSE_GAME__UPDATE_POLL, payload)
      .catch(() => undefined);
    return result ? formatDataPoll(result, options) : undefined;
  };

  readonly getTransTextCache = (text: string): string =>
    this.tools.translateGlobalDelegate.getTransTextCache(text);

  readonly getInstruction = (text: string): string => this.tools.translateGlobalDelegate.getInstruction(text);

  readonly speakInGame = (spoken: SpokenText): void => {
    this.clips.pauseVideo();
    this.speaker.speakTerm(spoken, undefined, { rate: this.aids.isSlow ? get("slowSpeedConfig") : 1 });
  };

  readonly navigateToVideoDetailScreen = ({ videoId, videoDetail }: LessonClip): void => {
    // Stopped before the push, or the speech would go on over the video.
    this.speaker.stop();
    const { videoContexts, params } = this.model;
    const marked = {
      listPhrase: parseContextsToPlayVideo(videoContexts),
      isPreviewInGame: true,
      isOnboarding: params.isDemo,
    };
    this.screen.navigatorDelegate.push(
      ScreenName.VIDEO_DETAIL_SCREEN,
      { videoId, videoDetail, source: "", ...marked },
      { layout: { orientation: ["portrait", "landscape"] }, popGesture: false },
    );
  };

  /** False when the question has its answer already. */
  private takeAnswer(): boolean {
    const { isCheckingAnswer, phase } = this.model;
    // The check and the lock run without a pause between them, so of two calls in a row only the
    // first gets true. The clock and the video are stopped only for an answer that counts.
    if (isCheckingAnswer || phase !== "playing") return false;
    this.setChecking(true);
    this.tools.timerDelegate.stopTimer();
    this.clips.pauseVideo();
    return true;
  }

  /** Says the right answer and goes on; a sound that is missing or endless stops nobody. */
  private playCorrect(done: () => void): void {
    const { currentQuestion } = this.model;
    if (!currentQuestion) return;
    const { mode, prompt } = currentQuestion.asked;
    // A speaking question needs both settings, any other only autoPlayCorrectAll. With that on and
    // autoPlayCorrect off, a choice is heard and a speaking question stays silent.
    const isHeard = get("autoPlayCorrectAll") && (mode !== ModeCourseGame.SPEAK || get("autoPlayCorrect"));
    const spoken = new Promise<void>((resolve) => {
      if (isHeard) this.speaker.speakTerm(prompt.spoken, resolve);
      else resolve();
    });
    // Silence goes on after 800 ms, a sound of 2 seconds after 2000 ms, and one that never reports
    // its end after 6000 ms.
    void Promise.all([sleep(ANSWER.shortest), Promise.race([spoken, sleep(ANSWER.longest)])]).then(() => {
      // The lesson may have been left meanwhile.
      if (this.model.currentQuestion === currentQuestion) done();
    });
  }

  private readonly askOn = (): void => {
    // Unlocked first, so that the question can take an answer by the time its countdown runs
    // again.
    this.setChecking(false);
    this.flow.startCountdown();
  };

  private setChecking(isCheckingAnswer: boolean): void {
    runInAction(() => {
      this.model.isCheckingAnswer = isCheckingAnswer;
    });
  }
}
