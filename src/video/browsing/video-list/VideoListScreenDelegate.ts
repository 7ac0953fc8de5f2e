/*
 * Loads the list that the screen was opened for, and opens or plays its videos. The params choose
 * the source: a play list by its id, or else a kind of list. Two loading helpers share the store
 * but fill separate states of the model, one for the shown list and one for the watched videos.
 * The loop and shuffle flags live in the model and are read at the moment a video is opened or the
 * list is played, so later changes do not reach a screen that is already open.
 */
import { action, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { shuffle } from "@/core/utils/shuffle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { findVideos } from "@/wordbook/library/findVideos";
import { ListedVideoDelegate } from "../../playlists/ListedVideoDelegate";
import { GoVideoDelegate, GoVideoListType } from "../lists/GoVideoDelegate";

/** A play list by its set, or another list by its kind. */
interface VideoListParams {
  name?: string;
  /**
   * Takes precedence over `type` when both are given.
   */
  playListId?: string;
  type?: GoVideoListType;
  /** Offers to play the whole list. Play lists always do. */
  showControl?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_LIST_SETTING_SCREEN]: VideoListParams;
  }
}

export class ObservableVideoListScreen extends ObservableScreen {
  /**
   * The map is observable but its sets are kept as they are, since `deep` is off.
   */
  readonly videoListState = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  @observable accessor isPlayListLoop = false;
  @observable accessor isPlayListShuffle = false;
}

/** Shows one list of videos, and plays it. */
export class VideoListScreenDelegate {
  private readonly goVideoDelegate: GoVideoDelegate;
  private readonly watchedDelegate: GoVideoDelegate;
  private readonly listedVideoDelegate: ListedVideoDelegate;

  constructor(private readonly screen: OpenScreen<VideoListParams, ObservableVideoListScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.goVideoDelegate = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.videoListState);
    this.watchedDelegate = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.watchedVideos);
    this.listedVideoDelegate = new ListedVideoDelegate(screen);
  }

  /** Lists of the learner are read anew each time: they change elsewhere. Those of the catalogue keep their pages. */
  readonly loadAllFavouriteData = (): void => {
    const { observableScreen, passedProps } = this.screen;
    // Without a type the list is that of `RECENTLY`.
    const { playListId, type = GoVideoListType.RECENTLY } = passedProps;
    // Not awaited: the shown list does not wait for the watched videos.
    void this.watchedDelegate.loadIsWatchedData();
    const isOwn = type === GoVideoListType.WATCHED || type === GoVideoListType.FAVORITE;
    // A play list is loaded on each call. Of the others, `WATCHED` and `FAVORITE` are fetched each
    // time, while a `RECENTLY` list is fetched on the first appearance and skipped on return once
    // `videoList` is set.
    if (playListId) this.goVideoDelegate.loadPlayList(playListId);
    else if (isOwn || !observableScreen.videoListState.videoList) this.goVideoDelegate.fetch(type);
  };

  /**
   * The inner call is to the imported function, not to this field, so it does not call itself.
   */
  readonly findVideos = (): void => findVideos(this.screen);

  readonly openVideo = (video: ObservableGoVideo): void => {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    const { videoInfoList } = observableScreen.videoListState;
    const { isPlayListLoop, isPlayListShuffle } = observableScreen;
    // The loaded record is used when there is one; otherwise it is made from the row. The play
    // list fields are spread in only with a `playListId`, as spreading undefined adds nothing.
    navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: videoInfoList?.get(video._id) ?? convertToObservableVideoDetail(video),
      ...(passedProps.playListId && {
        moreLikeThis: videoInfoList,
        isPlayList: true,
        playName: passedProps.name,
        isPlayListLoop,
        isPlayListShuffle,
      }),
    });
  };

  /** Left out where the list is not a playlist. */
  get showOptions(): ((video: ObservableGoVideo) => void) | undefined {
    const { playListId } = this.screen.passedProps;
    if (!playListId) return undefined;
    // `loadAllFavouriteData` goes along as the callback, which for a play list reads its set
    // again.
    return ({ _id, title }) =>
      this.listedVideoDelegate.showOptions({ id: _id, title }, playListId, this.loadAllFavouriteData);
  }

  readonly play = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { isPlayListLoop, isPlayListShuffle, videoListState } = observableScreen;
    // A map gives its keys in the order they were added, so unshuffled play follows the loaded
    // list.
    const ids = [...(videoListState.videoList?.keys() ?? [])];
    const playListIds = isPlayListShuffle ? shuffle(ids) : ids;
    // The first id is taken after shuffling, so it agrees with `playListIds`. Ids a, b, c shuffled
    // to c, a, b start with c and go on with a.
    const [videoId] = playListIds;
    // An empty or unloaded list gives no id, and nothing is opened.
    if (!videoId) return;
    navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
      videoId,
      isPlayList: true,
      isPlayListLoop,
      playListIds,
    });
  };

  readonly toggleLoop = action((): void => {
    const { observableScreen } = this.screen;
    observableScreen.isPlayListLoop = !observableScreen.isPlayListLoop;
  });

  readonly toggleShuffle = action((): void => {
    const { observableScreen } = this.screen;
    observableScreen.isPlayListShuffle = !observableScreen.isPlayListShuffle;
  });
}
