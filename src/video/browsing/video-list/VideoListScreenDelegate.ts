import { action, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { shuffle } from "@/core/utils/shuffle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ListedVideoDelegate } from "../../playlists/ListedVideoDelegate";
import { GoVideoListType } from "../GoVideoListType";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { VideoListParams } from "./VideoListParams";

export class ObservableVideoListScreen extends ObservableScreen {
  readonly videoListState = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  @observable accessor isPlayListLoop = false;
  @observable accessor isPlayListShuffle = false;
}

/** Shows one list of videos, and plays it. */
export class VideoListScreenDelegate {
  constructor(
    private readonly model: ObservableVideoListScreen,
    private readonly params: VideoListParams,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly goVideoDelegate: GoVideoDelegate,
    private readonly listedVideoDelegate: ListedVideoDelegate,
  ) {}

  /** Lists of the learner are read anew each time: they change elsewhere. Those of the catalogue keep their pages. */
  readonly loadAllFavouriteData = (): void => {
    const { playListId, type = GoVideoListType.RECENTLY } = this.params;
    const isOwn = type === GoVideoListType.WATCHED || type === GoVideoListType.FAVORITE;
    if (playListId) this.goVideoDelegate.loadPlayList(playListId);
    else if (isOwn || !this.model.videoListState.videoList) this.goVideoDelegate.fetch(type);
  };

  readonly openVideo = (video: ObservableGoVideo): void => {
    const { videoInfoList } = this.model.videoListState;
    const { isPlayListLoop, isPlayListShuffle } = this.model;
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: videoInfoList?.get(video._id) ?? convertToObservableVideoDetail(video),
      ...(this.params.playListId && {
        moreLikeThis: videoInfoList,
        isPlayList: true,
        playName: this.params.name,
        isPlayListLoop,
        isPlayListShuffle,
      }),
    });
  };

  /** Left out where the list is not a playlist. */
  get showOptions(): ((video: ObservableGoVideo) => void) | undefined {
    const { playListId } = this.params;
    if (!playListId) return undefined;
    return ({ _id, title }) =>
      this.listedVideoDelegate.showOptions({ id: _id, title }, playListId, this.loadAllFavouriteData);
  }

  readonly play = (): void => {
    const { isPlayListLoop, isPlayListShuffle, videoListState } = this.model;
    const ids = [...(videoListState.videoList?.keys() ?? [])];
    const playListIds = isPlayListShuffle ? shuffle(ids) : ids;
    const [videoId] = playListIds;
    if (!videoId) return;
    this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
      videoId,
      isPlayList: true,
      isPlayListLoop,
      playListIds,
    });
  };

  readonly toggleLoop = action((): void => {
    this.model.isPlayListLoop = !this.model.isPlayListLoop;
  });

  readonly toggleShuffle = action((): void => {
    this.model.isPlayListShuffle = !this.model.isPlayListShuffle;
  });
}
