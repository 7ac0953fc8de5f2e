import "../info/VideoInfoParams";
import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { Hit } from "@/state/word-hunt/Hit";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import type { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { findSource } from "../links/findSource";
import { LinePlayer } from "../player/LinePlayer";
import type { PlayableSource } from "../player/PlayableSource";

export class ObservableWordHuntDetailScreen extends ObservableScreen {
  @observable accessor text: string;
  /** Null until the video has been loaded. */
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observableRef accessor source: PlayableSource | undefined;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** The lines in which the text is spoken. */
  @observableRef accessor hits: readonly DialogLine[];
  readonly player = new LinePlayer();

  constructor(text: string, hits: readonly DialogLine[]) {
    super();
    this.text = text;
    this.hits = hits;
  }
}

/** Plays the moments of one video in which a text is spoken. */
export class WordHuntDetailScreenDelegate {
  constructor(
    private readonly model: ObservableWordHuntDetailScreen,
    private readonly hit: Hit,
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly videoDelegate: VideoDetailDelegate,
    private readonly downloadStore: ObservableDownloadStore,
    private readonly getLinkYt: GetLinkYt,
  ) {}

  readonly load = (): void => {
    runInAction(() => {
      this.model.fetchState = ActivityState.ACTIVE;
    });
    this.videoDelegate.fetchVideoById(this.hit._id, {
      onGetVideoSuccess: (video) => (video ? this.take(video) : this.fail()),
      onGetVideoFailed: this.fail,
    });
    if (this.hit.totalHits > this.model.hits.length) this.loadHits();
  };

  readonly playHit = ({ cueStart }: DialogLine): void => {
    const { player } = this.model;
    player.goToLine(player.lines.findIndex((line) => line.cueStart === cueStart));
  };

  readonly openVideo = (): void => {
    const { clipDetail } = this.model;
    if (!clipDetail) return;
    const video = convertToObservableVideoDetail(clipDetail);
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video, moreLikeThis: null });
  };

  private readonly fail = (): void => {
    runInAction(() => {
      this.model.fetchState = ActivityState.ERROR;
    });
  };

  private take(video: VideoRecord): void {
    findSource(video, this.downloadStore, this.getLinkYt).then((source) => {
      if (!source) {
        this.fail();
        return;
      }
      const lines = formatDialogLines(video.dialogLines);
      const [first] = this.model.hits;
      runInAction(() => {
        this.model.clipDetail = video;
        this.model.player.load(lines);
        if (first) this.model.player.seek(first.cueStart / 1000);
        this.model.source = source;
        this.model.fetchState = ActivityState.INACTIVE;
      });
    }, this.fail);
  }

  private loadHits(): void {
    const params = { text: this.model.text, videoId: this.hit._id };
    this.eventBus.request(ActionType.API_VIDEO__GET_HIT_WORD_HUNT, { params }).then(
      ({ data }) =>
        runInAction(() => {
          this.model.hits = data;
        }),
      // The first hits came with the search, and stay.
      () => {},
    );
  }
}
