/*
 * Holds the state of the page of kept things and the delegate that fills and acts on it. Kept and
 * watched videos go through two video delegates, each bound to its own list in the model.
 * Collections arrive in two steps: the saved entries give a first list, then the details of each
 * collection replace its entry as they come in. A load reads the set store for the favourite
 * course set, so that store must know the set before collections can show.
 */
import { action, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { CourseDelegate, toCollection } from "../../browsing/collection/CourseDelegate";
import { GoVideoDelegate, GoVideoListType } from "../../browsing/lists/GoVideoDelegate";
import { ListedVideoDelegate } from "../ListedVideoDelegate";
import { PlayListDelegate } from "../PlayListDelegate";

interface VideoMyListParams {
  /** Leads to where videos and collections are found, for openers that are elsewhere. */
  goToHome?(): void;
}

/**
 * Merges into the shared interface for the type checker and leaves nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_MY_LIST_SCREEN]: VideoMyListParams;
  }
}

const createList = () =>
  new ObservableGoVideoListState(observable.map<string, ObservableVideoSet>(undefined, { deep: false }));

/**
 * The lists are made once and filled in place, so they are readonly, while courseList is swapped
 * whole.
 */
export class ObservableVideoMyListScreen extends ObservableScreen {
  readonly keptVideos = createList();
  readonly watchedVideos = createList();
  /** Null while they are not loaded. */
  @observableRef accessor courseList: readonly ObservableGoCourse[] | null = null;
  @observable accessor courseState = ActivityState.ACTIVE;
  @observable accessor tab: "left" | "right" = "left";
}

/** Shows the videos and collections that the learner keeps. */
export class VideoMyListScreenDelegate {
  private readonly kept: GoVideoDelegate;
  /**
   * The same class as above over another list, so that neither load overwrites the other's result.
   */
  private readonly watched: GoVideoDelegate;
  private readonly courseDelegate: CourseDelegate;
  private readonly listedVideoDelegate: ListedVideoDelegate;
  private readonly playListDelegate: PlayListDelegate;

  /**
   * Only builds the helpers. Nothing is requested until loadAllFavouriteData is called.
   */
  constructor(private readonly screen: OpenScreen<VideoMyListParams, ObservableVideoMyListScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.kept = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.keptVideos);
    this.watched = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.watchedVideos);
    this.courseDelegate = new CourseDelegate(eventBus);
    this.listedVideoDelegate = new ListedVideoDelegate(screen);
    this.playListDelegate = new PlayListDelegate(eventBus, rootStore.setStore);
  }

  get playLists(): readonly ObservableSet[] {
    return this.playListDelegate.playLists;
  }

  /**
   * Starts three independent loads and waits for none, so a slow or failed one does not hold up
   * the others.
   */
  readonly loadAllFavouriteData = (): void => {
    this.kept.fetch(GoVideoListType.FAVORITE);
    void this.watched.loadIsWatchedData();
    void this.loadCollections();
  };

  /**
   * Replaces the list when the answer arrives; until then, a reload leaves the earlier collections
   * in place. A failure changes the state alone and keeps them too.
   */
  readonly loadCollections = async (): Promise<void> => {
    const { eventBus, observableScreen, rootStore } = this.screen;
    const { setId } = rootStore.setStore.favoriteCourse ?? {};
    // No favourite set means that no collection was kept, which is an empty result and not an
    // error.
    if (setId === undefined) {
      this.takeCollections([]);
      return;
    }
    const sortType = VocabularySortType.SORT_BY_UPDATE_TIME_DESC;
    try {
      const { vocabularyList } = await eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId, sortType });
      const collections = vocabularyList.map(readCollection);
      // Must come before the details are requested: loadDetail looks for its entry in the list
      // that this stores.
      this.takeCollections(collections);
      for (const { courseID } of collections) void this.loadDetail(courseID);
    } catch {
      // After an await, the code no longer runs inside a MobX action, so the change needs one of
      // its own.
      runInAction(() => {
        observableScreen.courseState = ActivityState.ERROR;
      });
    }
  };

  /**
   * An arrow held in a field, like the other handlers, so that the view can pass it on without
   * binding it.
   */
  readonly select = action((tab: "left" | "right"): void => {
    this.screen.observableScreen.tab = tab;
  });

  readonly navigateToVideoInfoScreen = (video: ObservableVideoSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video });

  /**
   * Does nothing while the set of favourites is unknown, as there would be no set to take the
   * video from. The reload fetches the kept videos again and leaves the collections alone.
   */
  readonly showOptions = ({ videoId, title }: ObservableVideoSet): void => {
    const { favorite } = this.screen.rootStore.setStore;
    const reload = () => this.kept.fetch(GoVideoListType.FAVORITE);
    if (favorite) this.listedVideoDelegate.showOptions({ id: videoId, title }, favorite.setId, reload);
  };

  readonly navigateCourseDetail = (courseMiniDetail: ObservableGoCourse): void =>
    this.screen.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: strings.VideoMyList,
    });

  readonly goToVideoCollection = (): void => this.screen.navigatorDelegate.push(ScreenName.COURSE_OLD_SCREEN);

  readonly openPlayLists = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_PLAY_LIST_SETTING_SCREEN);

  /**
   * Closes this screen first, then lets the opener lead on. An opener that passed no goToHome just
   * sees the screen close.
   */
  readonly backAndWatchMore = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    navigatorDelegate.dismissScreen();
    passedProps.goToHome?.();
  };

  /** What was kept knows nothing of the videos. Without the server the card says less. */
  private async loadDetail(courseID: string): Promise<void> {
    // A failed request becomes undefined, so the entry built from the saved facts stays and the
    // page shows no error.
    const detail = await this.courseDelegate.fetchCoursesDetail(courseID).catch(() => undefined);
    if (!detail) return;
    // Read after the await, so that details which arrived meanwhile are kept. From A, B, C, the
    // answer for B gives A, B', C, and a later one for A gives A', B', C. If a reload has dropped
    // the course, nothing matches and it is not added back.
    const { courseList } = this.screen.observableScreen;
    this.takeCollections(
      (courseList ?? []).map((course) => (course.courseID === courseID ? toCollection(detail) : course)),
    );
  }

  /**
   * List and state change in one action, so that no observer sees the new list with the old state.
   * The list must be a new array, since courseList is tracked by reference.
   */
  private takeCollections(courseList: readonly ObservableGoCourse[]): void {
    const { observableScreen } = this.screen;
    runInAction(() => {
      observableScreen.courseList = courseList;
      observableScreen.courseState = ActivityState.INACTIVE;
    });
  }
}

/**
 * A saved collection has the form of a saved video: its videoId is the course's ID and its image
 * the backdrop. Both are set after the other facts are spread, so they win over fields of the same
 * name.
 */
function readCollection({ vocabularyText }: SavedTerm): ObservableGoCourse {
  const { videoId, image, ...facts } = readVideoFacts(vocabularyText);
  return toCollection({ ...facts, courseID: videoId, backdrop: image });
}
