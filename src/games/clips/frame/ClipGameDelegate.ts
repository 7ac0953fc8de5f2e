import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { getGameUnits } from "@/gamification/learning/getGameUnits";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { findSource } from "@/video/links/findSource";
import { getLineEnd } from "@/video/player/getLineEnd";
import { addPlay, type ClipEntries, type GameEntry, type GamePlace } from "@/video/progress/GameEntry";
import { findNextGame } from "../clipGameTable";
import { clipStrings } from "../clipStrings";
import type { ClipGameParams } from "./ClipGameParams";
import type { ClipGameTools } from "./createClipTools";
import { getClipEntries } from "./getClipEntries";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

/** Seconds: more is never counted as one play. */
const LONGEST_PLAY = 7200;
/** The start and the end of a clip count like a line each. */
const ENDS = 2;
const SLOW = 0.75;

/** Plays a clip line by line. A game adds what the learner does with a line. */
export abstract class ClipGameDelegate<Model extends ObservableClipGameScreen = ObservableClipGameScreen> {
  protected readonly model: Model;
  /** After the end or on the way out, closing a dialog starts nothing anew. */
  private isOver = false;
  private isAsking = false;
  /** As this play knows them: the store may meanwhile hear of another clip. */
  private knownEntries: ClipEntries = {};
  /** Of this play, which its entry holds already. */
  private savedSeconds = 0;

  constructor(
    protected readonly screen: OpenScreen<ClipGameParams, Model>,
    readonly tools: ClipGameTools,
  ) {
    this.model = screen.observableScreen;
  }

  /** Begins the play, or goes on with it; `entry` is empty for one from the start. */
  protected abstract prepareQuestions(entry: GameEntry): void;
  protected abstract getPlace(): GamePlace;
  /** A line has been said to its end. */
  protected onLineSaid(): void {}
  /** What a game needs besides the clip, before it can begin. */
  protected async fetchMaterial(): Promise<void> {}

  /** The learning time stands still. */
  protected get isResting(): boolean {
    return false;
  }

  protected get video() {
    return this.model.observableVideoDetailScreen;
  }

  /** Something lies over the clip: a question, or a word that is looked up. */
  protected get isCovered(): boolean {
    return this.isAsking || this.video.popup.args !== null;
  }

  readonly start = (): void => {
    const { subtitleDelegate, popupDelegate } = this.tools;
    const { observer } = this.screen;
    const { player } = this.video;
    subtitleDelegate.setUp();
    popupDelegate.setUp();
    popupDelegate.prepareAndSearch();
    observer.when(() => player.isReady, this.onLoad);
    observer.reaction(
      () => player.isEnded,
      (isEnded) => {
        if (isEnded) this.onLineSaid();
      },
    );
    this.load();
  };

  stop(): void {
    this.isOver = true;
    this.video.player.pause();
    this.tools.popupDelegate.stopSound();
    this.tools.speaker.stop();
  }

  /** Loads the clip, after a failure once more. */
  readonly load = (): void => {
    this.setFetchState(ActivityState.ACTIVE);
    this.fetch().catch((failure) => {
      reportFailure(failure, "clip of a game");
      this.setFetchState(ActivityState.ERROR);
    });
  };

  private async fetch(): Promise<void> {
    const { video, tools } = this;
    const { passedProps, props, rootStore } = this.screen;
    const { videoDetail: clip, restart } = passedProps;
    runInAction(() => {
      video.clipDetail = clip;
    });
    const subtitles = tools.subtitleDelegate.load(clip);
    const [source] = await Promise.all([
      findSource(clip, rootStore.downloadStore, props.getLinkYt),
      // Translations may follow while the learner plays.
      video.lines.length > 0 || subtitles,
      this.loadEntries(),
      this.fetchMaterial(),
    ]);
    if (!source) throw new Error("There is nothing to play.");
    const entry = this.entries[this.model.game.type] ?? {};
    runInAction(() => {
      const { startSec, stopSec } = clip;
      video.player.load(video.lines, { start: startSec ?? 0, end: stopSec || undefined }, false);
      video.source = source;
      const isNew = restart || entry.isFinish || this.model.game.isWhole;
      this.model.point = isNew ? 0 : (entry.point ?? 0);
      this.model.paidPoint = isNew ? 0 : (entry.paidPoint ?? 0);
      this.prepareQuestions(isNew ? {} : entry);
      video.fetchState = ActivityState.INACTIVE;
    });
  }

  private readonly onLoad = (): void => {
    const { game, observableLearningTimer } = this.model;
    const { startSec, stopSec } = this.screen.passedProps.videoDetail;
    const length = (stopSec || this.video.player.duration) - (startSec ?? 0);
    runInAction(() => {
      observableLearningTimer.maxTime = Math.min(Math.ceil(game.timeFactor * length), LONGEST_PLAY);
    });
    this.tools.learningTimerDelegate.startTimer();
    this.changePauseTimer(this.isResting);
    this.screen.observer.reaction(() => this.isResting, this.changePauseTimer);
    const { videoId } = this.screen.passedProps;
    RemoteLogger.logEvent("kest_game_start", { where: "review_video", game: game.event, videoId });
  };

  private readonly changePauseTimer = (paused: boolean): void => {
    if (this.isOver) return;
    if (paused) this.tools.learningTimerDelegate.pauseTimer();
    else this.tools.learningTimerDelegate.resumeTimer();
  };

  /** Plays this line alone: a touch on the picture plays it once more. */
  protected playSub(index: number): void {
    const { lines } = this.video.player;
    const line = lines[index];
    if (line) this.playPart(line.cueStart, getLineEnd(lines, index));
  }

  /** Between two times in milliseconds. */
  protected playPart(start: number, end: number, from = start): void {
    const { player } = this.video;
    runInAction(() => {
      player.range = { start: start / 1000, end: end / 1000 };
    });
    player.seek(from / 1000);
    player.play();
  }

  readonly onSlow = (): void => {
    const { player } = this.video;
    runInAction(() => {
      player.rate = player.rate === 1 ? SLOW : 1;
    });
  };

  onLoop(): void {
    this.video.player.toggleRepeat();
  }

  /** Says the line in the app's own voice, which is easier to understand than some speakers. */
  readonly onSpeak = (text: string): void => {
    this.video.player.pause();
    this.tools.speaker.speakText(text);
  };

  /** Leaves the game, from its play only after a question. */
  readonly backToMain = (): void => {
    if (this.model.observableCongratScreen.show) this.tools.congratDelegate.quit();
    else if (this.video.fetchState !== ActivityState.INACTIVE || this.model.total === 0) this.leave();
    else this.closePlay();
  };

  protected closePlay(): void {
    const { game, isComplete } = this.model;
    if (isComplete) {
      this.finish();
      return;
    }
    this.isAsking = true;
    this.video.player.pauseAll();
    this.tools.learningTimerDelegate.pauseTimer();
    this.screen.dialogDelegate.confirm({
      icon: game.quitIcon ?? Images.WONDER,
      title: strings.areYouSure,
      message: game.isWhole ? clipStrings.quitRolePlay : strings.notSavedProgressQuitDesc,
      onClose: this.onCloseDialog,
      refusal: strings.playContinue,
      refusalID: "CONTINUE_BTN",
      answer: strings.Quit,
      answerID: "QUIT_BTN",
      onConfirm: () => {
        this.saveProgress(false);
        this.leave();
      },
    });
  }

  private readonly onCloseDialog = (): void => {
    this.isAsking = false;
    if (this.isOver) return;
    this.video.player.resume();
    this.changePauseTimer(this.isResting);
  };

  protected leave(): void {
    this.isOver = true;
    this.tools.learningTimerDelegate.stopTimer();
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.startGame("quit");
  }

  /** The end of a play, once. With lines left out, or none of them right, the game stays unfinished. */
  protected finish(): void {
    if (this.isOver) return;
    this.isOver = true;
    const { learningTimerDelegate, congratDelegate } = this.tools;
    const { passedProps, rootStore } = this.screen;
    const { point, paidPoint, total, game } = this.model;
    const isFinished = this.model.isComplete && point > 0;
    const earned = Math.max(point - paidPoint, 0);
    this.video.player.pause();
    const entries = this.saveProgress(isFinished, point);
    learningTimerDelegate.stopTimer(true);
    if (game.pointCheck) {
      const { most, name } = game.pointCheck;
      learningTimerDelegate.checkMatchPoint({
        score: point,
        total: total + ENDS,
        pointPerQuestion: most,
        game: name,
        where: "review_video",
      });
    }
    learningTimerDelegate
      // A long clip counts as several games of the day.
      .updateLearningPointInVideo(earned, earned > 0 || isFinished ? getGameUnits(total + ENDS) : 0)
      .catch((failure) => reportFailure(failure, "points of a clip game"));
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review_video",
      game: game.event,
      videoId: passedProps.videoId,
      totalPoint: rootStore.learningInfoStore.learningState.totalPoint,
      point,
    });
    this.review();
    congratDelegate.showCongratScreen(passedProps.isModify ? undefined : findNextGame(entries, game)?.type);
  }

  /** A play that the phone cuts short goes on here the next time. One that would begin anew has no place to keep. */
  protected keepPlace(): void {
    const { game, isComplete } = this.model;
    if (!this.isOver && !isComplete && !game.isWhole && !this.entries[game.type]?.isFinish)
      this.saveProgress(false);
  }

  /** What the game has shown of how well the clip is known. */
  protected review(): void {}

  private get entries(): ClipEntries {
    return getClipEntries(this.screen.rootStore.setStore, this.screen.passedProps) ?? this.knownEntries;
  }

  /** Without them the learner plays all the same: what is saved is merged with the server's record. */
  private async loadEntries(): Promise<void> {
    const { eventBus, passedProps, rootStore } = this.screen;
    const { videoId, cutClipId } = passedProps;
    const fetchEntries = () =>
      eventBus.request(ActionType.VIDEO_GAME__PROGRESS_FETCH, { videoId, cutClipId }).then(
        ({ progress }) => progress,
        () => ({}),
      );
    this.knownEntries = getClipEntries(rootStore.setStore, passedProps) ?? (await fetchEntries());
  }

  private saveProgress(isFinish: boolean, paidPoint = this.model.paidPoint): ClipEntries {
    const { model, entries } = this;
    const { type } = model.game;
    const { seconds } = model.observableLearningTimer;
    // A play to the end that has brought nothing begins anew.
    const place = model.isComplete && !isFinish ? { currentIndex: 0, percent: 0 } : this.getPlace();
    const play = {
      point: model.point,
      isFinish,
      seconds: seconds - this.savedSeconds,
      place: place.strArr && !model.game.isWhole ? { ...place, paidPoint } : place,
    };
    const next = { ...entries, [type]: addPlay(entries[type], play) };
    this.savedSeconds = seconds;
    this.knownEntries = next;
    const { videoId, cutClipId } = this.screen.passedProps;
    // What the server does not get now is sent later.
    this.screen.eventBus.publish(
      createAction(ActionType.VIDEO_GAME__PROGRESS_SAVE, { videoId, cutClipId, progress: next }),
    );
    return next;
  }

  private setFetchState(state: ActivityState): void {
    runInAction(() => {
      this.video.fetchState = state;
    });
  }
}
