/*
 * Holds the state of the page for one found video and fills it. Loading runs two requests side by
 * side: one for the lines still lacking, whose failure leaves the state alone, and one for the
 * video, which decides between INACTIVE and ERROR. Both write into the model. Pressing a line or
 * opening the whole video then works on what was loaded.
 */
import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { Hit } from "@/state/word-hunt/WordHuntHit";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { findSource } from "../links/findSource";
import { LinePlayer } from "../player/LinePlayer";
import type { PlayableSource } from "../player/PlayableSource";
import { WatchingTime } from "../player/WatchingTime";

interface WordHuntDetailParams {
  text: string;
  hit: Hit;
}

/**
 * Merges into the shared parameter map, which ties this screen's name to the text and hit it
 * needs.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_HUNT_DETAIL_SCREEN]: WordHuntDetailParams;
  }
}

export class ObservableWordHuntDetailScreen extends ObservableScreen {
  @observable accessor text: string;
  /** Null until the video has been loaded. */
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observableRef accessor source: PlayableSource | undefined;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** The lines in which the text is spoken. */
  @observableRef accessor hits: readonly DialogLine[];
  /**
   * One player for the model's whole life: a repeated load gives it new lines and does not replace
   * it.
   */
  readonly player = new LinePlayer();

  constructor({ text, hit }: WordHuntDetailParams) {
    super();
    this.text = text;
    // The lines that came with the hit; loadHits may put a longer list in their place.
    this.hits = hit.hits;
  }
}

/** Plays the moments of one video in which a text is spoken. */
export class WordHuntDetailScreenDelegate {
  private readonly videoDelegate: VideoDetailDelegate;

  constructor(private readonly screen: OpenScreen<WordHuntDetailParams, ObservableWordHuntDetailScreen>) {
    const { dialogDelegate, eventBus, observableScreen, observer, rootStore } = screen;
    this.videoDelegate = new VideoDetailDelegate(rootStore);
    // Kept in no field: it is made for what its constructor does with the observer and the player.
    new WatchingTime(
      observer,
      observableScreen.player,
      new LearningInfoDelegate({ dialogDelegate, eventBus, rootStore }),
    );
  }

  /**
   * An arrow function in a field, so it can be handed over as a callback and keep its "this". It
   * may run again after a failure.
   */
  readonly load = async (): Promise<void> => {
    const { observableScreen, passedProps } = this.screen;
    const { hit } = passedProps;
    this.setState(ActivityState.ACTIVE);
    // With a totalHits of 7 and 3 lines at hand the others are requested; with 3 of 3 they are
    // not. It is not awaited, so the video need not wait for them.
    if (hit.totalHits > observableScreen.hits.length) void this.loadHits();
    try {
      await this.loadVideo(hit._id);
      this.setState(ActivityState.INACTIVE);
    } catch {
      this.setState(ActivityState.ERROR);
    }
  };

  readonly playHit = ({ cueStart }: DialogLine): void => {
    const { player } = this.screen.observableScreen;
    // The line is looked up by its start, because its place among the hits is not its place in the
    // dialogue: the first hit may be the player's thirteenth line.
    player.goToLine(player.lines.findIndex((line) => line.cueStart === cueStart));
  };

  readonly openVideo = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { clipDetail } = observableScreen;
    // Does nothing until the video has been loaded.
    if (!clipDetail) return;
    const video = convertToObservableVideoDetail(clipDetail);
    navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video, moreLikeThis: null });
  };

  private async loadVideo(videoId: string): Promise<void> {
    const { observableScreen, props, rootStore } = this.screen;
    const video = await this.videoDelegate.fetchVideoById(videoId);
    // Without a video no source is sought. Either one missing leads to the throw below, which load
    // turns into ERROR.
    const source = video && (await findSource(video, rootStore.downloadStore, props.getLinkYt));
    if (!source) throw new Error("There is nothing to play.");
    // Read after the awaits, so lines that loadHits has set in the meantime are the ones used.
    const { player, hits } = observableScreen;
    // A single action, so observers see video and source change together. The player has its lines
    // and its starting point, 12.5 for a cueStart of 12500, before the source appears.
    runInAction(() => {
      observableScreen.clipDetail = video;
      player.load(formatDialogLines(video.dialogLines));
      if (hits[0]) player.seek(hits[0].cueStart / 1000);
      observableScreen.source = source;
    });
  }

  /** The first hits came with the search, and stay without the others. */
  private async loadHits(): Promise<void> {
    const { eventBus, observableScreen, passedProps } = this.screen;
    const params = { text: observableScreen.text, videoId: passedProps.hit._id };
    const found = await eventBus
      .request(ActionType.API_VIDEO__GET_HIT_WORD_HUNT, { params })
      .catch(() => undefined);
    // A failed request has become undefined, and then the lines at hand stay.
    if (found)
      runInAction(() => {
        observableScreen.hits = found.data;
      });
  }

  private setState(fetchState: ActivityState): void {
    // Opens its own action, since load also calls it after an await, when an action begun earlier
    // would be over.
    runInAction(() => {
      this.screen.observableScreen.fetchState = fetchState;
    });
  }
}
