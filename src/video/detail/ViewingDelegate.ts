import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { lifecycle } from "@/platform/lifecycle";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { getCategoryNameByID } from "../browsing/categories/getTopicName";
import { fetchCategories } from "../browsing/lists/fetchCategories";
import { WatchingTime } from "../player/WatchingTime";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailParams } from "./VideoDetailParams";
import { WatchedVideoDelegate } from "./WatchedVideoDelegate";

/** Where the statistics say that a video came from. */
function sourceForTracking(source?: string, categoryId?: string): { source?: string } {
  if (source) return { source };
  return categoryId ? { source: getCategoryNameByID(categoryId) } : {};
}

/** Whoever has seen this share has watched the video, and starts it anew next time. */
const WATCHED_SHARE = 0.9;
/** From here on the statistics count it as watched. */
const LOGGED_SHARE = 0.8;

/** Follows how far the learner gets in a video: for their watched list, their day and the statistics. */
export class ViewingDelegate {
  private readonly watchedDelegate: WatchedVideoDelegate;
  private readonly learningInfoDelegate: LearningInfoDelegate;
  /** Videos of a lesson have none: the lesson counts its own time. */
  private readonly watchingTime: WatchingTime | undefined;
  /** A video counts once while the screen is open, however often a list comes round to it. */
  private readonly counted = new Set<string>();
  private readonly logged = new Set<string>();
  /** How far the learner had come in the open video, in seconds. */
  private leftAt = 0;
  private stopListening: (() => void) | undefined;

  constructor(private readonly screen: OpenScreen<VideoDetailParams, ObservableVideoDetailScreen>) {
    const { eventBus, observableScreen, observer, passedProps, rootStore } = screen;
    this.watchedDelegate = new WatchedVideoDelegate(eventBus, rootStore.setStore, rootStore.userStore);
    this.learningInfoDelegate = new LearningInfoDelegate(screen);
    if (!passedProps.isPreviewInGame)
      this.watchingTime = new WatchingTime(
        observer,
        observableScreen.player,
        this.learningInfoDelegate,
        () => (observableScreen.isCovered ? undefined : observableScreen.lookedUp),
      );
  }

  /** Saves whenever the video comes to rest, never by the clock: each save reloads the learner's lists. */
  start(): void {
    const { observableScreen, observer } = this.screen;
    const { player } = observableScreen;
    observer.reaction(
      () => (player.isReady && !player.isPlaying ? Math.floor(player.currentTime) : undefined),
      (restsAt) => restsAt !== undefined && player.hasPlayed && this.save(),
    );
    observer.reaction(
      () => player.hasPlayed && this.share >= LOGGED_SHARE,
      (isWatched) => isWatched && this.logWatched(),
    );
    this.stopListening = lifecycle.subscribe((state) => {
      if (state !== "background") return;
      this.watchingTime?.keep();
      this.save();
    });
  }

  stop(): void {
    this.stopListening?.();
    this.save();
  }

  /** The seconds that the learner has behind them; 0 for a video that is new to them, or finished. */
  async open(videoId: string): Promise<number> {
    this.leftAt = this.isListed ? await this.watchedDelegate.open(videoId) : 0;
    return this.leftAt;
  }

  save(): void {
    const { observableScreen, passedProps } = this.screen;
    const { video, player } = observableScreen;
    if (!video || !player.isReady || !this.isListed) return;
    const { currentTime, range, end } = player;
    const isFinished = this.share > WATCHED_SHARE;
    const seconds = currentTime - range.start;
    if (isFinished && !this.counted.has(video.videoId)) {
      this.counted.add(video.videoId);
      this.learningInfoDelegate.updateDailyInfoType(KeyLearningType.numVideos, 1);
    }
    // Only the player knows how long a video of a host is.
    const duration = video.seconds || Math.round(end - range.start);
    // Whoever looks up where a word was said goes on later from where they were.
    const isLookingBack = passedProps.startTime !== undefined && !isFinished && seconds < this.leftAt;
    if (duration > 0 && !isLookingBack) this.watchedDelegate.save(video, { duration, seconds, isFinished });
  }

  /** Videos of a lesson count as what they are part of, and a cut clip says nothing of its whole video. */
  private get isListed(): boolean {
    const { isPreviewInGame, isOnboarding, cutClipId } = this.screen.passedProps;
    return !isPreviewInGame && !isOnboarding && !cutClipId;
  }

  private get share(): number {
    const { isEnded, currentTime, range, end } = this.screen.observableScreen.player;
    if (isEnded) return 1;
    return end > range.start ? (currentTime - range.start) / (end - range.start) : 0;
  }

  private logWatched(): void {
    const { observableScreen, passedProps } = this.screen;
    const { video } = observableScreen;
    if (!video || this.logged.has(video.videoId)) return;
    const { videoId, primaryCategory } = video;
    const { source, isPreviewInGame } = passedProps;
    this.logged.add(videoId);
    const log = () =>
      RemoteLogger.logEvent("kest_video_finish_watch", {
        ...sourceForTracking(source, primaryCategory),
        where: isPreviewInGame ? "course" : "material",
        videoId,
      });
    if (source || !primaryCategory) log();
    else void fetchCategories(this.screen).then(log, log);
  }
}
