/*
 * Loads what the video page shows and carries out what is pressed on it. The model starts with the
 * video from the params, often little more than an id; loading replaces it with the catalogue's
 * record, or asks the host for a title if there is no record. Words and similar videos follow from
 * the record, each on its own, so that one can fail without the other. The learner's clips are
 * loaded apart from this whenever the screen appears. Navigation passes on the video and the
 * record as they stand at the moment of the press.
 */
import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { compareText } from "@/core/text/compareText";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { shuffle } from "@/core/utils/shuffle";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { findVideos } from "@/wordbook/library/findVideos";
import { AddedWords } from "@/wordbook/public/words/AddedWords";
import { fetchCategories } from "../browsing/lists/fetchCategories";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { getYoutubeMeta } from "../catalogue/youtubeMeta";
import { ClipBookDelegate } from "../clip-book/ClipBookDelegate";
import type { CutClip } from "../clip-book/CutClip";
import { toClip } from "../clip-book/toClip";
import { isHostId } from "../links/youtubeParserId";
import { OfflineVideoDelegate } from "../offline/OfflineVideoDelegate";
import type { ClipProgress } from "../progress/ClipProgress";
import { ObservableVideoInfoListState } from "./ObservableVideoInfoListState";
import type { VideoInfoParams } from "./VideoInfoParams";

/**
 * State of the page, written by the delegate and read by the views. The objects in it are
 * replaced, not changed in place, so whoever keeps an older `video` does not see the loaded one.
 */
export class ObservableVideoInfoScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null;
  @observableRef accessor clipDetail: VideoRecord | null = null;
  /**
   * Begins as ACTIVE, the state that load sets while it waits, so the first drawing already counts
   * as loading.
   */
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

  /** A link gives no more than the id, which is enough to watch a host's video. */
  @computed get isKnown(): boolean {
    // One of the three is enough: a loaded record, a title that came with the params, or an id in
    // the host's form, for which the page opens even if no title ever arrives.
    return Boolean(this.clipDetail || this.video?.title || isHostId(this.video?.videoId));
  }

  /** A play list is shown whole, so that the learner sees where in it they are. */
  @computed get listedVideos(): readonly ObservableVideoSet[] {
    const { videoList, isPlayList } = this.videoListState;
    // Compared by id, since after loading `video` is a new object and no longer the one in the
    // list.
    return isPlayList ? videoList : videoList.filter(({ videoId }) => videoId !== this.video?.videoId);
  }
}

/** Shows what a video is about, and leads to it, its scenes and others like it. */
export class VideoInfoScreenDelegate {
  readonly offlineVideoDelegate: OfflineVideoDelegate;
  readonly addedWords: AddedWords;
  private readonly videoDelegate: VideoDetailDelegate;
  private readonly clipBookDelegate: ClipBookDelegate;

  constructor(private readonly screen: OpenScreen<VideoInfoParams, ObservableVideoInfoScreen>) {
    const { eventBus, rootStore } = screen;
    const { setStore, userStore } = rootStore;
    this.offlineVideoDelegate = new OfflineVideoDelegate(screen);
    this.addedWords = new AddedWords(eventBus, setStore);
    this.videoDelegate = new VideoDetailDelegate(rootStore);
    this.clipBookDelegate = new ClipBookDelegate(eventBus, setStore, userStore);
  }

  readonly start = (): void => {
    const { observableScreen, observer } = this.screen;
    // Given as a function because the words are not there yet: the list is empty now and fills
    // when loadWords is done.
    this.addedWords.autoCheckExist(observer, () => observableScreen.videoListState.words);
    void this.load();
  };

  /**
   * Also serves as the retry action of the error views. The state goes from ACTIVE to INACTIVE or
   * ERROR; a video without a record is no error, but ends as INACTIVE with clipDetail null.
   */
  readonly load = async (): Promise<void> => {
    const { observableScreen } = this.screen;
    const { video } = observableScreen;
    if (!video) {
      this.setState(ActivityState.ERROR);
      return;
    }
    this.setState(ActivityState.ACTIVE);
    // Runs beside the rest and may fail silently, so the video neither waits for the categories
    // nor depends on them.
    void fetchCategories(this.screen).catch(() => {});
    let record: VideoRecord | undefined;
    try {
      record = await this.videoDelegate.fetchVideoById(video.videoId);
    } catch {
      this.setState(ActivityState.ERROR);
      return;
    }
    // One action for all three, so that no view is drawn with the loading finished but the record
    // still missing.
    runInAction(() => {
      observableScreen.clipDetail = record ?? null;
      // Links and saved terms know less of the video than the catalogue.
      if (record) observableScreen.video = convertToObservableVideoDetail(record);
      observableScreen.fetchState = ActivityState.INACTIVE;
    });
    // Without a record `video` has not been replaced, so the one read at the start is still the
    // current one.
    if (!record && !video.title) void this.loadTitle(video);
    // A play list brings its own videos, and its page goes without word statistics; both loads
    // below need the record.
    if (!record || observableScreen.videoListState.isPlayList) return;
    void this.loadWords(record).catch(() => {});
    void this.loadSimilar(record).catch(() => {});
  };

  /** Clips are cut and played on the screens above this one. */
  readonly onAppear = (): void => {
    this.offlineVideoDelegate.onAppear();
    void this.loadClips();
  };

  /**
   * Needs the loaded record and does nothing before it is there.
   */
  readonly goToCutClip = (videoId: string, video: ObservableVideoSet, source: string): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { clipDetail: videoDetail } = observableScreen;
    if (!videoDetail) return;
    // Lets the cutting screen open the new clip in the same way as this page does. As an arrow
    // function it keeps its `this` when called from there.
    const goToGame = this.openClip;
    navigatorDelegate.push(ScreenName.CUT_CLIP_SCREEN, {
      videoId,
      video,
      videoDetail,
      source,
      goToGame,
    });
  };

  /**
   * The clip is joined with its video by toClip. The type and isCut come after the spread, so they
   * win over fields of the same name.
   */
  readonly openClip = (clip: CutClip): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { video, clipDetail: videoDetail } = observableScreen;
    if (!videoDetail) return;
    navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip({ videoId: videoDetail._id, video, videoDetail, source: "" }, clip),
      type: ProgressGameType.LISTEN,
      isCut: true,
    });
  };

  /** With the line in which the word is said first. */
  lookUp(word: string, place: { x: number; y: number }): void {
    const lines = formatDialogLines(this.screen.observableScreen.clipDetail?.dialogLines);
    // Stops at the first line that matches. The word is compared with the pieces that cutWords
    // gives, not searched for in the raw text. If no line has it, the translation opens all the
    // same, without a context.
    const line = lines.find(({ transcript }) =>
      cutWords(transcript).some((cut) => compareText(cut.word, word)),
    );
    const charHeight = typography.translation.lineHeight;
    showGlobalTrans({ content: word, context: line?.transcript, charHeight, ...place });
  }

  /**
   * Works without the record, which is then passed on as null.
   */
  readonly watch = (): void => {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    const { video, clipDetail, videoListState } = observableScreen;
    if (!video) return;
    const { videoList, isPlayList, isPlayListLoop, isPlayListShuffle } = videoListState;
    // In the order of the list, which is also the order of playing unless shuffle is on.
    const ids = videoList.map(({ videoId }) => videoId);
    navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
      videoId: video.videoId,
      video,
      videoDetail: clipDetail,
      // Only an explicit null leads to the search for videos. A missing moreLikeThis, as openVideo
      // leaves it outside a play list, closes the screen and so returns to the list.
      goOn: () => {
        // Below a link, or where a word was said, there is no list to go on with.
        if (passedProps.moreLikeThis === null) findVideos(this.screen);
        else navigatorDelegate.dismissScreen();
      },
      ...(isPlayList && {
        isPlayList,
        isPlayListLoop,
        playListIds: isPlayListShuffle ? startWith(video.videoId, shuffle(ids)) : ids,
      }),
    });
  };

  /**
   * A scene is a record itself, so it can be watched without loading it first. No list goes with
   * it, even from within a play list.
   */
  readonly watchScene = (scene: VideoRecord): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
      videoId: scene._id,
      videoDetail: scene,
    });

  /**
   * Opens the page of another video on top of this one. A play list is handed on with its
   * settings, so the next page shows the same list; otherwise the list is left out and the next
   * page finds videos similar to its own.
   */
  readonly openVideo = (video: ObservableVideoSet): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { videoList, playName, isPlayList, isPlayListLoop, isPlayListShuffle } =
      observableScreen.videoListState;
    // The current row of a play list starts the video, as its page is already open.
    if (video.videoId === observableScreen.video?.videoId) {
      this.watch();
      return;
    }
    navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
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

  /**
   * Practises the whole video, hence isCut false, where openClip does the same game for a part of
   * it.
   */
  readonly practise = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { video, clipDetail } = observableScreen;
    if (!video || !clipDetail) return;
    navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      type: ProgressGameType.LISTEN,
      videoId: video.videoId,
      video,
      videoDetail: clipDetail,
      source: "",
      isCut: false,
    });
  };

  readonly addToList = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { video } = observableScreen;
    if (!video) return;
    // Passed to the box so that it can lead on to the settings of a list, using the navigator of
    // this page.
    const goToPlayList = (playListId: string, name: string) =>
      navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { playListId, name });
    navigatorDelegate.showLightBox(ScreenName.PLAY_LIST_ADD_SCREEN, { video, goToPlayList });
  };

  /** Only its host knows what the video is called; it may not have answered when the video was watched. */
  private async loadTitle(video: ObservableVideoSet): Promise<void> {
    // Ids in another form are unknown to the host, so it is not asked about them.
    if (!isHostId(video.videoId)) return;
    const { title, thumbnail_url: image } = await getYoutubeMeta(video.videoId);
    if (title)
      runInAction(() => {
        // Assigned as a new object, which is what the views react to. The earlier picture stays if
        // the host names none.
        this.screen.observableScreen.video = new ObservableVideoSet({
          ...video,
          title,
          image: image ?? video.image,
        });
      });
  }

  private setState(fetchState: ActivityState): void {
    runInAction(() => {
      this.screen.observableScreen.fetchState = fetchState;
    });
  }

  private async loadClips(): Promise<void> {
    const { eventBus, observableScreen } = this.screen;
    const { video, videoListState } = observableScreen;
    // The page shows no clips in a play list, so none are asked for.
    if (!video || videoListState.isPlayList) return;
    const { videoId } = video;
    const clips = await this.clipBookDelegate.loadClipbookById(videoId);
    // No answer leaves the clips as they were, while an empty list does replace them.
    if (!clips) return;
    // Stored before the progress is asked for, so the cards need not wait for their notes.
    runInAction(() => {
      observableScreen.clips = clips;
    });
    if (clips.length === 0) return;
    const progress = await eventBus
      .request(ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH, { videoId })
      .catch(() => undefined);
    // Without it the clips are listed all the same.
    if (progress)
      runInAction(() => {
        observableScreen.clipProgress = progress.data;
      });
  }

  /** Nice to have, as the similar videos are: without it the screen simply shows less. */
  private async loadWords({ _id: videoId }: VideoRecord): Promise<void> {
    const { eventBus, observableScreen } = this.screen;
    const { videoListState } = observableScreen;
    const type = ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID;
    const { data } = await eventBus.request(type, { videoId });
    // Both come from one answer and are set in one action, so charts and words change together.
    runInAction(() => {
      videoListState.statisticData = data.statisticData;
      videoListState.wordsInfo = data.wordsInfo;
    });
  }

  /** About the same topics, and about as difficult. */
  private async loadSimilar({ topics, difficulty: level }: VideoRecord): Promise<void> {
    const { eventBus, observableScreen } = this.screen;
    const { videoListState } = observableScreen;
    // A list that came with the params is kept, and so is one found earlier when load runs again.
    // Without topics there is nothing to search by.
    if (videoListState.videoList.length > 0 || !topics?.length) return;
    // Level 3 asks for 2, 3 and 4. A level of 0 or none sets no limit, since a range around it
    // would say nothing about the video.
    const options = {
      categories: topics.map(String),
      difficulties: level ? [level - 1, level, level + 1] : undefined,
    };
    const { data } = await eventBus.request(ActionType.GO_VIDEO__RECENTLY_FETCH, { options });
    runInAction(() => {
      videoListState.videoList = data.list.map(convertToObservableVideoDetail);
    });
  }
}

/**
 * Moves the chosen id to the front and keeps the order of the rest: starting with b, the ids c, b,
 * a become b, c, a. The shuffled play list thus begins with the video that was pressed, and does
 * not repeat it.
 */
const startWith = (first: string, ids: readonly string[]) => [first, ...ids.filter((id) => id !== first)];
