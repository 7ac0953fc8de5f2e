import "../detail/VideoDetailParams";
import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import { compareText } from "@/core/text/compareText";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { shuffle } from "@/core/utils/shuffle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import type { AddedWords } from "@/wordbook/public/words/AddedWords";
import type { GoCategoryDelegate } from "../browsing/lists/GoCategoryDelegate";
import type { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import type { ClipBookDelegate } from "../clip-book/ClipBookDelegate";
import type { CutClip } from "../clip-book/CutClip";
import { toClip } from "../clip-book/toClip";
import type { OfflineVideoDelegate } from "../offline/OfflineVideoDelegate";
import type { ClipProgress } from "../progress/ClipProgress";
import { ObservableVideoInfoListState } from "./ObservableVideoInfoListState";
import type { VideoInfoParams } from "./VideoInfoParams";

export class ObservableVideoInfoScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null;
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** Those that the learner has cut from the video, the latest first. */
  @observableRef accessor clips: readonly CutClip[] = [];
  /** Null while it is not known, which is not the same as nothing played. */
  @observableRef accessor clipProgress: readonly ClipProgress[] | null = null;
  readonly videoListState: ObservableVideoInfoListState;

  constructor(params: VideoInfoParams) {
    super();
    this.video = params.video;
    this.videoListState = new ObservableVideoInfoListState(params);
  }

  /** A link gives no more than the id. */
  @computed get isKnown(): boolean {
    return Boolean(this.clipDetail || this.video?.title);
  }

  /** A play list is shown whole, so that the learner sees where in it they are. */
  @computed get listedVideos(): readonly ObservableVideoSet[] {
    const { videoList, isPlayList } = this.videoListState;
    return isPlayList ? videoList : videoList.filter(({ videoId }) => videoId !== this.video?.videoId);
  }
}

/** Shows what a video is about, and leads to it, its scenes and others like it. */
export class VideoInfoScreenDelegate {
  constructor(
    private readonly model: ObservableVideoInfoScreen,
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly videoDelegate: VideoDetailDelegate,
    private readonly clipBookDelegate: ClipBookDelegate,
    private readonly categoryDelegate: GoCategoryDelegate,
    readonly offlineVideoDelegate: OfflineVideoDelegate,
    readonly addedWords: AddedWords,
  ) {}

  readonly start = (observer: Observer): void => {
    this.addedWords.autoCheckExist(observer, () => this.model.videoListState.words);
    this.load();
  };

  readonly load = (): void => {
    const { video } = this.model;
    if (!video) {
      this.fail();
      return;
    }
    runInAction(() => {
      this.model.fetchState = ActivityState.ACTIVE;
    });
    this.categoryDelegate.fetchAllCategory();
    this.videoDelegate.fetchVideoById(video.videoId, {
      onGetVideoSuccess: (record) => {
        runInAction(() => {
          this.model.clipDetail = record ?? null;
          // Links and saved terms know less of the video than the catalogue.
          if (record) this.model.video = convertToObservableVideoDetail(record);
          this.model.fetchState = ActivityState.INACTIVE;
        });
        if (record && !this.model.videoListState.isPlayList) this.loadMore(record);
      },
      onGetVideoFailed: this.fail,
    });
  };

  /** Each time that the screen comes to the front: clips are cut and played on the screens above it. */
  readonly loadClips = (): void => {
    const { video, videoListState } = this.model;
    if (!video || videoListState.isPlayList) return;
    const { videoId } = video;
    void this.clipBookDelegate.loadClipbookById(videoId, (clips) => {
      runInAction(() => {
        this.model.clips = clips;
      });
      if (clips.length === 0) return;
      this.eventBus.request(ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH, { videoId }).then(
        ({ data }) =>
          runInAction(() => {
            this.model.clipProgress = data;
          }),
        // The clips are listed without.
        () => {},
      );
    });
  };

  readonly goToCutClip = (videoId: string, video: ObservableVideoSet, source: string): void => {
    const { clipDetail: videoDetail } = this.model;
    if (!videoDetail) return;
    const goToGame = this.openClip;
    this.navigatorDelegate.push(ScreenName.CUT_CLIP_SCREEN, {
      videoId,
      video,
      videoDetail,
      source,
      goToGame,
    });
  };

  readonly openClip = (clip: CutClip): void => {
    const { video, clipDetail: videoDetail } = this.model;
    if (!videoDetail) return;
    this.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip({ videoId: videoDetail._id, video, videoDetail, source: "" }, clip),
      type: ProgressGameType.LISTEN,
      isCut: true,
    });
  };

  /** With the line in which the word is said first. */
  lookUp(word: string, place: { x: number; y: number }): void {
    const lines = formatDialogLines(this.model.clipDetail?.dialogLines);
    const line = lines.find(({ transcript }) =>
      cutWords(transcript).some((cut) => compareText(cut.word, word)),
    );
    const charHeight = typography.translation.lineHeight;
    showGlobalTrans({ content: word, context: line?.transcript, charHeight, ...place });
  }

  readonly watch = (): void => {
    const { video, clipDetail, videoListState } = this.model;
    if (!video) return;
    const { videoList, isPlayList, isPlayListLoop, isPlayListShuffle } = videoListState;
    const ids = videoList.map(({ videoId }) => videoId);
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
    const { videoList, playName, isPlayList, isPlayListLoop, isPlayListShuffle } = this.model.videoListState;
    if (video.videoId === this.model.video?.videoId) {
      this.watch();
      return;
    }
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video,
      ...(isPlayList && {
        moreLikeThis: videoList,
        playName,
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
      isCut: false,
    });
  };

  readonly addToList = (): void => {
    const { video } = this.model;
    if (!video) return;
    const goToPlayList = (playListId: string, name: string) =>
      this.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { playListId, name });
    this.navigatorDelegate.showLightBox(ScreenName.PLAY_LIST_ADD_SCREEN, { video, goToPlayList });
  };

  private readonly fail = (): void => {
    runInAction(() => {
      this.model.fetchState = ActivityState.ERROR;
    });
  };

  /** What is nice to have: without it the screen simply shows less. */
  private loadMore({ _id, primaryCategory }: VideoRecord): void {
    const { videoListState } = this.model;
    this.eventBus.request(ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID, { videoId: _id }).then(
      ({ data }) =>
        runInAction(() => {
          videoListState.statisticData = data.statisticData;
          videoListState.wordsInfo = data.wordsInfo;
        }),
      () => {},
    );
    if (videoListState.videoList.length > 0 || !primaryCategory) return;
    this.eventBus.request(ActionType.GO_VIDEO__BY_CATEGORY_FETCH, { id: primaryCategory }).then(
      ({ data }) =>
        runInAction(() => {
          videoListState.videoList = data.list.map(convertToObservableVideoDetail);
        }),
      () => {},
    );
  }
}

const startWith = (first: string, ids: readonly string[]) => [first, ...ids.filter((id) => id !== first)];
