import { action, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CourseDelegate } from "../../browsing/collection/CourseDelegate";
import { toCollection } from "../../browsing/collection/toCollection";
import { GoVideoListType } from "../../browsing/GoVideoListType";
import { GoVideoDelegate } from "../../browsing/lists/GoVideoDelegate";
import type { ListedVideoDelegate } from "../ListedVideoDelegate";
import type { VideoMyListParams } from "./VideoMyListParams";

const createList = () =>
  new ObservableGoVideoListState(observable.map<string, ObservableVideoSet>(undefined, { deep: false }));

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
  private readonly watched: GoVideoDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableVideoMyListScreen,
    private readonly params: VideoMyListParams,
    private readonly setStore: ObservableSetStore,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly courseDelegate: CourseDelegate,
    private readonly listedVideoDelegate: ListedVideoDelegate,
  ) {
    this.kept = new GoVideoDelegate(eventBus, setStore, model.keptVideos);
    this.watched = new GoVideoDelegate(eventBus, setStore, model.watchedVideos);
  }

  readonly loadAllFavouriteData = (): void => {
    this.kept.fetch(GoVideoListType.FAVORITE);
    this.watched.loadIsWatchedData();
    this.loadCollections();
  };

  readonly loadCollections = (): void => {
    const { setId } = this.setStore.favoriteCourse ?? {};
    if (setId === undefined) {
      this.takeCollections([]);
      return;
    }
    this.eventBus
      .request(ActionType.VIDEO__ALL_FETCH, { setId, sortType: VocabularySortType.SORT_BY_UPDATE_TIME_DESC })
      .then(
        ({ vocabularyList }) => {
          this.takeCollections(vocabularyList.map(readCollection));
          vocabularyList.forEach(this.loadDetail);
        },
        () =>
          runInAction(() => {
            this.model.courseState = ActivityState.ERROR;
          }),
      );
  };

  readonly select = action((tab: "left" | "right"): void => {
    this.model.tab = tab;
  });

  readonly navigateToVideoInfoScreen = (video: ObservableVideoSet): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video });

  readonly showOptions = ({ videoId, title }: ObservableVideoSet): void => {
    const { favorite } = this.setStore;
    const reload = () => this.kept.fetch(GoVideoListType.FAVORITE);
    if (favorite) this.listedVideoDelegate.showOptions({ id: videoId, title }, favorite.setId, reload);
  };

  readonly navigateCourseDetail = (courseMiniDetail: ObservableGoCourse): void =>
    this.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: strings.VideoMyList,
    });

  readonly goToVideoCollection = (): void => this.navigatorDelegate.push(ScreenName.COURSE_OLD_SCREEN);

  readonly openPlayLists = (): void => this.navigatorDelegate.push(ScreenName.VIDEO_PLAY_LIST_SETTING_SCREEN);

  readonly backAndWatchMore = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.params.goToHome?.();
  };

  /** What was kept knows nothing of the videos. Without the server the card says less. */
  private readonly loadDetail = (term: SavedTerm): void => {
    const { courseID } = readCollection(term);
    this.courseDelegate.fetchCoursesDetail(courseID, {
      onSuccess: (detail) =>
        this.takeCollections(
          (this.model.courseList ?? []).map((course) =>
            course.courseID === courseID ? toCollection(detail) : course,
          ),
        ),
    });
  };

  private takeCollections(courseList: readonly ObservableGoCourse[]): void {
    runInAction(() => {
      this.model.courseList = courseList;
      this.model.courseState = ActivityState.INACTIVE;
    });
  }
}

function readCollection({ vocabularyText }: SavedTerm): ObservableGoCourse {
  const { videoId, image, ...facts } = readVideoFacts(vocabularyText);
  return toCollection({ ...facts, courseID: videoId, backdrop: image });
}
