import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { findSource } from "@/video/links/findSource";
import type { ClipGameParams } from "./ClipGameParams";
import type { ClipGameTools } from "./ClipGameTools";
import { findNextGame } from "./findNextGame";
import { addPlay, type ClipEntries, type GameEntry, type GamePlace } from "./GameEntry";
import { getClipEntries } from "./getClipEntries";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

/** Seconds: more is never counted as one play. */
const LONGEST_PLAY = 7200;
/** A long clip counts as several games of the day. Its start and its end count like a line each. */
const countGames = (lines: number) => Math.ceil((lines + 2) / 20);
const SLOW = 0.75;

/** Plays a clip line by line. A game adds what the learner does with a line. */
export abstract class ClipGameDelegate<Screen extends ObservableClipGameScreen = ObservableClipGameScreen> {
  /** After the end or on the way out, closing a dialog starts nothing anew. */
  private isOver = false;
  private isAsking = false;
  /** As they were when the play began: the store may meanwhile hear of another clip. */
  private knownEntries: ClipEntries = {};

  constructor(
    protected readonly screen: Screen,
    protected readonly params: ClipGameParams,
    readonly tools: ClipGameTools,
  ) {}

  /** Begins the play, or goes on with it; `entry` is empty for one from the start. */
  protected abstract prepareQuestions(entry: GameEntry): void;
  protected abstract getPlace(): GamePlace;
  /** A line has been said to its end. */
  protected onLineSaid(): void {}

  protected get video() {
    return this.screen.observableVideoDetailScreen;
  }

  /** Something lies over the clip: a question, or a word that is looked up. */
  protected get isCovered(): boolean {
    return this.isAsking || this.video.popup.args !== null;
  }

  readonly start = (): void => {
    const { observer, subtitleDelegate, popupDelegate } = this.tools;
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
    const { video, params, tools } = this;
    const { videoDetail: clip, restart } = params;
    runInAction(() => {
      video.clipDetail = clip;
    });
    const [source] = await Promise.all([
      findSource(clip, tools.downloadStore, tools.getLinkYt),
      tools.subtitleDelegate.load(clip),
      this.loadEntries(),
    ]);
    if (!source) throw new Error("There is nothing to play.");
    const entry = this.entries[this.screen.game.type] ?? {};
    runInAction(() => {
      const { startSec, stopSec } = clip;
      video.player.load(video.lines, { start: startSec ?? 0, end: stopSec || undefined }, false);
      video.source = source;
      const isNew = restart || entry.isFinish;
      this.screen.point = isNew ? 0 : (entry.point ?? 0);
      this.prepareQuestions(isNew ? {} : entry);
      video.fetchState = ActivityState.INACTIVE;
    });
  }

  private readonly onLoad = (): void => {
    const { game, observableLearningTimer } = this.screen;
    const { startSec, stopSec } = this.params.videoDetail;
    const length = (stopSec || this.video.player.duration) - (startSec ?? 0);
    runInAction(() => {
      observableLearningTimer.maxTime = Math.min(Math.ceil(game.timeFactor * length), LONGEST_PLAY);
    });
    this.tools.learningTimerDelegate.startTimer();
    const { videoId } = this.params;
    RemoteLogger.logEvent("kest_game_start", { where: "review_video", game: game.event, videoId });
  };

  /** Plays this line alone: a touch on the picture plays it once more. */
  protected playLine(index: number): void {
    const { lines } = this.video.player;
    const line = lines[index];
    if (!line) return;
    const next = lines[index + 1]?.cueStart ?? Number.POSITIVE_INFINITY;
    // Lines of some tracks run into each other.
    const end = next > line.cueStart ? Math.min(line.cueEnd, next) : line.cueEnd;
    this.playPart(line.cueStart, end);
  }

  /** Between two times in milliseconds. */
  protected playPart(start: number, end: number): void {
    const { player } = this.video;
    runInAction(() => {
      player.range = { start: start / 1000, end: end / 1000 };
    });
    player.seek(start / 1000);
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
    const { dialogDelegate, learningTimerDelegate, congratDelegate } = this.tools;
    if (this.screen.observableCongratScreen.show) {
      congratDelegate.quit();
      return;
    }
    if (this.video.fetchState !== ActivityState.INACTIVE || this.screen.total === 0) {
      this.leave();
      return;
    }
    if (this.screen.done >= this.screen.total) {
      this.finish();
      return;
    }
    this.isAsking = true;
    this.video.player.pauseAll();
    learningTimerDelegate.pauseTimer();
    dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.areYouSure,
      message: strings.notSavedProgressQuitDesc,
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
  };

  private readonly onCloseDialog = (): void => {
    this.isAsking = false;
    if (this.isOver) return;
    this.video.player.resume();
    this.tools.learningTimerDelegate.resumeTimer();
  };

  private leave(): void {
    this.isOver = true;
    this.tools.learningTimerDelegate.stopTimer();
    this.tools.navigatorDelegate.dismissScreen();
    this.params.startGame("quit");
  }

  /** The end of the game, once for each play. */
  protected finish(): void {
    if (this.isOver) return;
    this.isOver = true;
    const { learningTimerDelegate, congratDelegate, learningInfoStore } = this.tools;
    const { point, total, game } = this.screen;
    this.video.player.pause();
    const entries = this.saveProgress(true);
    learningTimerDelegate.stopTimer(true);
    learningTimerDelegate
      .updateLearningPointInVideo(point, countGames(total))
      .catch((failure) => reportFailure(failure, "points of a clip game"));
    RemoteLogger.logEvent("kest_game_finish", {
      where: "review_video",
      game: game.event,
      videoId: this.params.videoId,
      totalPoint: learningInfoStore.learningState.totalPoint,
      point,
    });
    this.review();
    congratDelegate.showCongratScreen(findNextGame(entries)?.type);
  }

  /** What the game has shown of how well the clip is known. */
  protected review(): void {}

  private get entries(): ClipEntries {
    return getClipEntries(this.tools.setStore, this.params) ?? this.knownEntries;
  }

  /** All games of the clip are saved together, so none may be forgotten. */
  private async loadEntries(): Promise<void> {
    const { setStore, progressDelegate } = this.tools;
    const { videoId, cutClipId } = this.params;
    this.knownEntries =
      getClipEntries(setStore, this.params) ??
      (await new Promise((resolve) =>
        progressDelegate.getVideoGameProgress(videoId, cutClipId, {
          onSuccess: ({ progress }) => resolve(progress),
          onFail: () => resolve({}),
        }),
      ));
  }

  private saveProgress(isFinish: boolean): ClipEntries {
    const { screen, entries, params } = this;
    const { type } = screen.game;
    const { seconds } = screen.observableLearningTimer;
    const play = { point: screen.point, isFinish, seconds, place: this.getPlace() };
    const next = { ...entries, [type]: addPlay(entries[type], play) };
    this.tools.progressDelegate.saveVideoGameProgress(params.videoId, params.cutClipId, next);
    return next;
  }

  private setFetchState(state: ActivityState): void {
    runInAction(() => {
      this.video.fetchState = state;
    });
  }
}
