/*
 * Holds the state of the collections screen and the actions that change it. Starting fetches the
 * collections, the featured ones and the categories side by side, without one waiting for another.
 * A changed filter replaces the options and restarts the paged list, whereas turning to another
 * page only sets the tab.
 */
import { computed, observable, observableRef, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { fetchCategories } from "@/video/browsing/lists/fetchCategories";
import { GoCourseDelegate } from "@/video/browsing/lists/GoCourseDelegate";
import { GoVideoDelegate } from "@/video/browsing/lists/GoVideoDelegate";
import { findCollections } from "@/video/catalogue/findCollections";

/** What narrows the list of collections. What is empty does not. */
export interface CollectionSearch {
  categories: readonly string[];
  /** Ids of levels. */
  difficulties: readonly number[];
}

/**
 * The values are positions of the pages on the screen, so reordering these means reordering the
 * pages too.
 */
export enum CollectionTab {
  ALL = 0,
  FEATURED = 1,
  FILTER = 2,
}

export class ObservableCourseOldScreen extends ObservableScreen {
  @observable accessor tab = CollectionTab.ALL;
  /**
   * Tracked by reference: a change must put a new object here, since editing the arrays in place
   * would notify nobody.
   */
  @observableRef accessor options: CollectionSearch = { categories: [], difficulties: [] };
  readonly courseList = new PagedList<ObservableGoCourse>(({ courseID }) => courseID);
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );

  /**
   * Counts levels and topics together: two topics and one level make 3.
   */
  @computed get numberFilters(): number {
    return this.options.categories.length + this.options.difficulties.length;
  }
}

/** Finds collections of videos by level and topic. */
export class CourseOldScreenDelegate {
  /**
   * Open to the view, which reads its fetch state and retries through it.
   */
  readonly featured: GoCourseDelegate;
  private readonly watched: GoVideoDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableCourseOldScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.featured = new GoCourseDelegate(eventBus);
    this.watched = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.watchedVideos);
  }

  readonly start = (): void => {
    this.fetchCourseAll();
    void this.featured.fetchFeature();
    // The filter can do without them.
    fetchCategories(this.screen).catch(() => {});
  };

  /** The learner may come back from a video of a collection. */
  readonly onAppear = (): void => void this.watched.loadIsWatchedData();

  /**
   * Empties the list first, so that results of the former filter do not stay among the new ones.
   * The options are captured once, so later pages keep to the choice that the list was started
   * with.
   */
  private fetchCourseAll(): void {
    const { courseList, options } = this.screen.observableScreen;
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
    const { observableScreen } = this.screen;
    const options = { ...observableScreen.options, ...changes };
    // Tapping can hand over what is already set, and this spares a needless fetch. The comparison
    // heeds order: the same two topics in another order count as a change.
    if (JSON.stringify(options) === JSON.stringify(observableScreen.options)) return;
    runInAction(() => {
      observableScreen.options = options;
    });
    // Must follow the assignment, because the fetch reads the options from the model.
    this.fetchCourseAll();
  };

  readonly goToPage = (tab: CollectionTab): void =>
    runInAction(() => {
      this.screen.observableScreen.tab = tab;
    });

  /**
   * Fetches nothing, as setSearchParam has already restarted the list at each change.
   */
  readonly goToSearchTab = (): void => this.goToPage(CollectionTab.ALL);

  readonly openCollection = (courseMiniDetail: ObservableGoCourse): void =>
    this.screen.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: strings.VideoCollections,
    });
}

/**
 * Can stand below the class because it is read only when a page is fetched, by which time the
 * module has been evaluated.
 */
const { NUMBER_GET_MORE_ITEM: PAGE } = constants;
