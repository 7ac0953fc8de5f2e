import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { shuffle } from "@/core/utils/shuffle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import "../detail/VideoDetailParams";
import type { OfflineVideoDelegate } from "../offline/OfflineVideoDelegate";
import type { ObservableVideoInfoScreen } from "./ObservableVideoInfoScreen";
import type { VideoInfoParams } from "./VideoInfoParams";

/** Shows what a video is about, and leads to it, its scenes and others like it. */
export class VideoInfoScreenDelegate {
  constructor(
    private readonly model: ObservableVideoInfoScreen,
    private readonly params: VideoInfoParams,
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly videoDelegate: VideoDetailDelegate,
    readonly offlineVideoDelegate: OfflineVideoDelegate,
  ) {}

  readonly load = (): void => {
    const { video } = this.model;
    if (!video) {
      this.fail();
      return;
    }
    runInAction(() => {
      this.model.fetchState = ActivityState.ACTIVE;
    });
    this.videoDelegate.getVideoById(video.videoId, {
      onGetVideoSuccess: (record) => {
        runInAction(() => {
          this.model.clipDetail = record ?? null;
          // Links and saved terms know less of the video than the catalogue.
          if (record) this.model.video = convertToObservableVideoDetail(record);
          this.model.fetchState = ActivityState.INACTIVE;
        });
        if (record && !this.params.isPlayList) this.loadMore(record);
      },
      onGetVideoFailed: this.fail,
    });
  };

  readonly watch = (): void => {
    const { video, clipDetail, moreLikeThis } = this.model;
    if (!video) return;
    const { isPlayList = false, isPlayListLoop = false, isPlayListShuffle = false } = this.params;
    const ids = moreLikeThis.map(({ videoId }) => videoId);
    this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
      videoId: video.videoId,
      video,
      videoDetail: clipDetail,
      ...(isPlayList && {
        isPlayList,
        isPlayListLoop,
        playListIds: isPlayListShuffle ? startWith(video.videoId, shuffle(ids)) : ids,
      }),
    });
  };

  readonly watchScene = (scene: VideoRecord): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, { videoId: scene._id, videoDetail: scene });

  readonly openVideo = (video: ObservableVideoSet): void => {
    const { isPlayList, isPlayListLoop, isPlayListShuffle } = this.params;
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video,
      ...(isPlayList && {
        moreLikeThis: this.model.moreLikeThis,
        isPlayList,
        isPlayListLoop,
        isPlayListShuffle,
      }),
    });
  };

  readonly practise = (): void => {
    const { video, clipDetail } = this.model;
    if (!video || !clipDetail) return;
    this.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      type: ProgressGameType.LISTEN,
      videoId: video.videoId,
      video,
      videoDetail: clipDetail,
      source: "",
      isCutted: false,
    });
  };

  readonly addToList = (): void => {
    const { video } = this.model;
    if (!video) return;
    const goToPlayList = (playListId: string, name: string) =>
      this.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { playListId, name });
    this.navigatorDelegate.showLightBox(
      ScreenName.PLAY_LIST_ADD_SCREEN,
      { video, goToPlayList },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  };

  private readonly fail = (): void => {
    runInAction(() => {
      this.model.fetchState = ActivityState.ERROR;
    });
  };

  /** What is nice to have: without it the screen simply shows less. */
  private loadMore({ _id, primaryCategory }: VideoRecord): void {
    this.eventBus.request(ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID, { videoId: _id }).then(
      ({ data }) =>
        runInAction(() => {
          this.model.statisticData = data.statisticData;
        }),
      () => {},
    );
    if (this.model.moreLikeThis.length > 0 || !primaryCategory) return;
    this.eventBus.request(ActionType.GO_VIDEO__BY_CATEGORY_FETCH, { id: primaryCategory }).then(
      ({ data }) =>
        runInAction(() => {
          this.model.moreLikeThis = data.list.map(convertToObservableVideoDetail);
        }),
      () => {},
    );
  }
}

const startWith = (first: string, ids: readonly string[]) => [first, ...ids.filter((id) => id !== first)];
