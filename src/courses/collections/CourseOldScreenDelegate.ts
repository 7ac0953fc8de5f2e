import { computed, observable, observableRef, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { GoCategoryDelegate } from "@/video/browsing/lists/GoCategoryDelegate";
import type { GoCourseDelegate } from "@/video/browsing/lists/GoCourseDelegate";
import type { GoVideoDelegate } from "@/video/browsing/lists/GoVideoDelegate";
import { findCollections } from "@/video/catalogue/findCollections";
import type { CollectionSearch } from "./CollectionSearch";

export enum CollectionTab {
  ALL = 0,
  FEATURED = 1,
  FILTER = 2,
}

export class ObservableCourseOldScreen extends ObservableScreen {
  @observable accessor tab = CollectionTab.ALL;
  @observableRef accessor options: CollectionSearch = { categories: [], difficulties: [] };
  readonly courseList = new PagedList<ObservableGoCourse>(({ courseID }) => courseID);
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );

  @computed get numberFilters(): number {
    return this.options.categories.length + this.options.difficulties.length;
  }
}

/** Finds collections of videos by level and topic. */
export class CourseOldScreenDelegate {
  constructor(
    private readonly model: ObservableCourseOldScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    readonly featured: GoCourseDelegate,
    private readonly categories: GoCategoryDelegate,
    private readonly watched: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    this.fetchCourseAll();
    void this.featured.fetchFeature();
    this.categories.fetchAllCategory();
  };

  /** The learner may come back from a video of a collection. */
  readonly onAppear = (): void => this.watched.loadIsWatchedData();

  private fetchCourseAll(): void {
    const { courseList, options } = this.model;
    courseList.clear();
    void courseList.start<string>(async ({ cursor: after = "" }) => {
      const { list, lastCursor, hasNextPage } = await findCollections({ ...options, after, number: PAGE });
      return {
        items: list.map((course) => new ObservableGoCourse(course)),
        noMore: !hasNextPage,
        cursor: lastCursor,
      };
    });
  }

  readonly setSearchParam = (changes: Partial<CollectionSearch>): void => {
    const { model } = this;
    const options = { ...model.options, ...changes };
    if (JSON.stringify(options) === JSON.stringify(model.options)) return;
    runInAction(() => {
      model.options = options;
    });
    this.fetchCourseAll();
  };

  readonly goToPage = (tab: CollectionTab): void =>
    runInAction(() => {
      this.model.tab = tab;
    });

  readonly goToSearchTab = (): void => this.goToPage(CollectionTab.ALL);

  readonly openCollection = (courseMiniDetail: ObservableGoCourse): void =>
    this.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: strings.VideoCollections,
    });
}

const { NUMBER_GET_MORE_ITEM: PAGE } = constants;
