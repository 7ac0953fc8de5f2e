/*
 * Controls a screen that plays one video or a list of them, and joins the player, subtitles,
 * look-up card, settings and record of what was watched through one model. Starting it wires the
 * reactions and begins the first load; the end of a video, a failure or a retry may lead to
 * another. A load fetches the record, its source and the learner's place, then fills the model in
 * a single step. Stopping saves the place and makes a pending load void.
 */
import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { getYoutubeMeta } from "../catalogue/youtubeMeta";
import { findSource } from "../links/findSource";
import { isHostId } from "../links/youtubeParserId";
import { RATES } from "../player/LinePlayer";
import type { VideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { VideoDetailSettingsDelegate } from "../settings/VideoDetailSettingsDelegate";
import { AiSubtitleDelegate } from "../subtitles/AiSubtitleDelegate";
import { isSameLanguage, type TrackChoice, toChoice } from "../subtitles/chooseTracks";
import { LineLookupDelegate } from "../subtitles/LineLookupDelegate";
import { SubtitleDelegate } from "../subtitles/SubtitleDelegate";
import { videoStrings } from "../videoStrings";
import { EndOfferDelegate } from "./EndOfferDelegate";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import { PlayListRun } from "./PlayListRun";
import type { VideoDetailParams } from "./VideoDetailParams";
import { ViewingDelegate } from "./ViewingDelegate";

/** What the views of the player are drawn from. */
export type DetailProps = OpenScreen<
  VideoDetailParams,
  ObservableVideoDetailScreen,
  VideoDetailScreenDelegate
>;

/** Plays a video, or one after the other of a play list. */
export class VideoDetailScreenDelegate {
  readonly popupDelegate: PopupLookupDelegate;
  readonly lookupDelegate: LineLookupDelegate;
  readonly subtitleDelegate: SubtitleDelegate;
  readonly aiSubtitleDelegate: AiSubtitleDelegate;
  readonly endOfferDelegate: EndOfferDelegate;
  /** What a course wants underlined in the lines. */
  readonly phrases: readonly string[];
  private readonly settingsDelegate: VideoDetailSettingsDelegate;
  private readonly viewingDelegate: ViewingDelegate;
  private readonly videoDelegate: VideoDetailDelegate;
  private readonly run: PlayListRun;
  /** What arrives for an earlier load, or after the screen has closed, is dropped. */
  private loads = 0;
  /** Only the video with which the screen opens begins where its opener says. */
  private startTime: number | undefined;

  constructor(private readonly screen: OpenScreen<VideoDetailParams, ObservableVideoDetailScreen>) {
    const { observableScreen, passedProps, rootStore } = screen;
    this.popupDelegate = new PopupLookupDelegate(screen, observableScreen, {
      // Read when the popup closes, not now: the look-up delegate is made just below and needs the
      // popup delegate itself.
      closePopup: () => this.lookupDelegate.close(),
      getSource: "video",
    });
    this.lookupDelegate = new LineLookupDelegate(observableScreen, this.popupDelegate, true);
    this.subtitleDelegate = new SubtitleDelegate(screen, observableScreen);
    this.aiSubtitleDelegate = new AiSubtitleDelegate(screen);
    this.endOfferDelegate = new EndOfferDelegate(screen);
    this.settingsDelegate = new VideoDetailSettingsDelegate(screen);
    this.viewingDelegate = new ViewingDelegate(screen);
    this.videoDelegate = new VideoDetailDelegate(rootStore);
    const { videoId, video, playListIds, isPlayListLoop, listPhrase = [], startTime } = passedProps;
    this.phrases = listPhrase.map(({ wordP }) => wordP);
    // An empty videoId falls through like a missing one: given nothing but playListIds of a and b,
    // the run begins at a.
    this.run = new PlayListRun(
      videoId || video?.videoId || playListIds?.[0] || "",
      playListIds,
      isPlayListLoop,
    );
    this.startTime = startTime;
    // onEnd is a field holding an arrow function, so it exists before this body runs and keeps its
    // "this" when the player calls it.
    observableScreen.player.hooks.onEnd = this.onEnd;
  }

  readonly start = (): void => {
    const { observableScreen, observer, passedProps, rootStore } = this.screen;
    const { player, settings } = observableScreen;
    runInAction(() => {
      observableScreen.video = passedProps.video ?? null;
      player.pausesAfterLine = rootStore.userStore.settings.pauseAfterLine;
    });
    // Runs now, and again whenever one of these settings changes. changeRate alters just the
    // setting and relies on this to bring the new speed to the player.
    observer.autorun(() => {
      const { speed, autoJumpNextSub, delayShowSub, forwardRewind } = settings.other;
      runInAction(() => {
        player.rate = speed;
        player.goesOnAfter = autoJumpNextSub;
        player.showsTextAfter = delayShowSub;
        player.step = forwardRewind;
      });
    });
    observer.reaction(
      () => player.isPlaying,
      // Any of the controls may have started it.
      (isPlaying) => isPlaying && this.lookupDelegate.close(),
    );
    observer.reaction(
      () => player.hasFailed,
      // Where the list has no other video, the player offers to try this one again.
      (hasFailed) => hasFailed && this.skip(),
    );
    this.subtitleDelegate.setUp();
    this.popupDelegate.setUp();
    this.popupDelegate.prepareAndSearch();
    this.viewingDelegate.start();
    this.endOfferDelegate.start();
    // Comes last, when the reactions and delegates that a load leans on are in place.
    void this.load();
  };

  readonly stop = (): void => {
    const { observableScreen, passedProps } = this.screen;
    // Comes first, so that a load still waiting finds a higher number when it goes on, and gives
    // up.
    this.loads += 1;
    this.viewingDelegate.stop();
    observableScreen.player.pause();
    this.popupDelegate.stopSound();
    this.endOfferDelegate.offerOnceMore();
    passedProps.onBack?.();
  };

  /** While another screen lies over the video. */
  setCovered(isCovered: boolean): void {
    const { observableScreen } = this.screen;
    if (isCovered) observableScreen.player.pause();
    runInAction(() => {
      observableScreen.isCovered = isCovered;
    });
  }

  readonly retry = (): void => {
    // startTime is left as it is: unless a skip has cleared it, the opening video still begins
    // where its opener said.
    this.run.retry();
    void this.load();
  };

  /** What the player calls at the end of the video. */
  readonly onEnd = (): void => {
    const ended = this.run.videoId;
    // Saved before the run moves, while the player still counts as ended and the video therefore
    // as finished. The save in loadNext then finds the same startTime and writes nothing.
    this.viewingDelegate.save();
    if (!this.run.goOn()) return;
    // The same video is still loaded, as when a list of one loops, so it plays again without a
    // fetch.
    if (this.run.videoId === ended) this.screen.observableScreen.player.play();
    else this.loadNext();
  };

  /** Back closes what lies over the video first; true when something did. */
  readonly onBack = (): boolean => {
    const { observableScreen } = this.screen;
    // One press takes off one layer. In full screen with the settings open and no card, the first
    // closes the settings, the second leaves full screen, and the third answers false.
    if (this.lookupDelegate.goBack()) return true;
    if (observableScreen.isSettingsOpen) this.closeSettings();
    else if (observableScreen.isFullScreen) this.toggleFullScreen();
    else return false;
    return true;
  };

  readonly leave = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly openSettings = (): void => {
    const { observableScreen } = this.screen;
    // Paired with resume in closeSettings. A load that finishes while the settings are open calls
    // pauseAll too, so the new video waits for the same resume.
    observableScreen.player.pauseAll();
    runInAction(() => {
      observableScreen.isSettingsOpen = true;
    });
  };

  readonly closeSettings = (): void => {
    const { observableScreen } = this.screen;
    runInAction(() => {
      observableScreen.isSettingsOpen = false;
    });
    observableScreen.player.resume();
  };

  readonly toggleFullScreen = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    // The card would stay where its word was.
    this.lookupDelegate.close();
    const isFullScreen = !observableScreen.isFullScreen;
    runInAction(() => {
      observableScreen.isFullScreen = isFullScreen;
    });
    navigatorDelegate.mergeOptions({
      statusBar: { visible: !isFullScreen },
      layout: { orientation: isFullScreen ? ["landscape"] : ["portrait", "landscape"] },
    });
  };

  /** The next slower pace, and after the slowest the fastest. */
  readonly changeRate = (): void => {
    // Relies on RATES rising. With 0.5, 0.75 and 1, a rate of 0.75 has index 1 and gives 0.5; 0.5
    // has index 0, and at(-1) gives the last, 1. A rate between two paces, such as 0.8, goes down
    // to 0.75.
    const index = RATES.findIndex((rate) => rate >= this.screen.observableScreen.player.rate);
    this.change("other", { speed: RATES.at(index - 1) ?? 1 });
  };

  readonly change = <Name extends keyof VideoDetailSettings>(
    part: Name,
    change: Partial<VideoDetailSettings[Name]>,
  ): void => this.settingsDelegate.change({ [part]: change });

  readonly setPausesAfterLine = (pauses: boolean): void => {
    // The autorun in start does not cover this setting, so the player is told directly, and the
    // choice is saved for the next start.
    this.screen.observableScreen.player.setPausesAfterLine(pauses);
    this.settingsDelegate.savePausesAfterLine(pauses);
  };

  /** Whoever chooses the language of the translation wants the two the other way round. */
  readonly chooseSubtitles = (track: SubtitleTrack): void => {
    const { main, translationLanguage } = this.screen.observableScreen.chosen;
    // With English lines and a Vietnamese translation, choosing the Vietnamese track makes English
    // the translation. Without a main track there is nothing to swap.
    const swaps = main && isSameLanguage(track.lang, translationLanguage);
    this.settingsDelegate.change({
      mainSub: toChoice(track),
      transSub: swaps ? toChoice(main) : undefined,
    });
    // reload is given no track, so the choice has to be in the settings before it is called.
    this.subtitleDelegate.reload();
  };

  readonly chooseTranslation = (choice: TrackChoice): void => {
    this.change("transSub", choice);
    this.subtitleDelegate.reload();
  };

  readonly makeSubtitles = async (): Promise<void> => {
    const { clipDetail } = this.screen.observableScreen;
    if (clipDetail && (await this.aiSubtitleDelegate.make(clipDetail._id))) this.subtitleDelegate.reload();
  };

  /** False when there is no other video to go on with. */
  private skip(): boolean {
    if (!this.run.skip()) return false;
    showSnackBar({ text: videoStrings.skippedVideo });
    this.loadNext();
    return true;
  }

  private loadNext(): void {
    // Has to come before the load, which empties the player and with it the place to be saved.
    this.viewingDelegate.save();
    this.startTime = undefined;
    void this.load();
  }

  private async load(): Promise<void> {
    const { observableScreen, props, rootStore } = this.screen;
    const { player } = observableScreen;
    // Each load takes the next number. If load 3 begins while load 2 waits for its record, 2 is no
    // longer the latest and stops at the check below.
    const load = ++this.loads;
    runInAction(() => {
      observableScreen.fetchState = ActivityState.ACTIVE;
      observableScreen.source = undefined;
      observableScreen.lines = [];
      player.load([]);
    });
    // A fetch that fails counts as a missing video, so it leads to a skip and not to a rejected
    // promise.
    const record = await this.findRecord(this.run.videoId).catch(() => undefined);
    const source =
      record && (await findSource(record, rootStore.downloadStore, props.getLinkYt).catch(() => undefined));
    const leftAt = source ? await this.viewingDelegate.open(record._id) : 0;
    // Nothing is awaited after this check, so no later load can come between it and the changes
    // below.
    if (load !== this.loads) return;
    runInAction(() => {
      if (!source) {
        // A skip has already set ACTIVE again for the next video, so ERROR is left for when there
        // is none.
        if (!this.skip()) observableScreen.fetchState = ActivityState.ERROR;
        return;
      }
      observableScreen.clipDetail = record;
      observableScreen.video = convertToObservableVideoDetail(record);
      // Not awaited: the player gets the lines that are there by now, and tracks that take longer
      // do not hold up the video.
      void this.subtitleDelegate.load(record);
      const start = record.startSec ?? 0;
      player.load(observableScreen.lines, { start, end: record.stopSec || undefined });
      // An opener's second counts from the beginning of the video, a saved place from that of the
      // scene. With a startSec of 40, a place of 3 seeks to 43, and an opener's 41 to 41. A
      // startTime of 0 counts as given, so the place is then ignored.
      const startTime = this.startTime ?? start + leftAt;
      if (startTime > start) player.seek(startTime);
      if (observableScreen.isSettingsOpen) player.pauseAll();
      observableScreen.source = source;
      observableScreen.fetchState = ActivityState.INACTIVE;
    });
  }

  /** Undefined for a video that is gone. */
  private async findRecord(videoId: string): Promise<VideoRecord | undefined> {
    const { videoDetail } = this.screen.passedProps;
    // A record from a list has neither lines nor clips.
    if (videoDetail?.dialogLines && videoDetail._id === videoId) return videoDetail;
    const record = await this.videoDelegate.fetchVideoById(videoId);
    // An id that has no record and is not a host's ends here as undefined, and load goes on to
    // skip it.
    if (record || !isHostId(videoId)) return record;
    // Only its host knows what it is called; the video plays without that.
    const { title, thumbnail_url: image } = await getYoutubeMeta(videoId);
    // This record has neither startSec nor stopSec, so load lets the video begin at 0 and sets no
    // end.
    return { _id: videoId, title, image, video: { yt: videoId } };
  }
}
