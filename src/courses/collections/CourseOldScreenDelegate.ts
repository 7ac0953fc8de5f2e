import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { constants } from "@/core/tables/constants";
import { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { GoCategoryDelegate } from "@/video/browsing/lists/GoCategoryDelegate";
import type { GoCourseDelegate } from "@/video/browsing/lists/GoCourseDelegate";
import type { GoVideoDelegate } from "@/video/browsing/lists/GoVideoDelegate";
import type { CollectionSearch } from "./CollectionSearch";
import { CollectionTab, type ObservableCourseOldScreen } from "./ObservableCourseOldScreen";

interface CollectionPage {
  lastCursor: string;
  hasNextPage: boolean;
  list: ConstructorParameters<typeof ObservableGoCourse>[0][];
}

/** Finds collections of videos by level and topic. */
export class CourseOldScreenDelegate {
  /** Changes with every new search: answers to the one before come too late. */
  private round = 0;
  private lastCursor = "";

  constructor(
    private readonly model: ObservableCourseOldScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    readonly featured: GoCourseDelegate,
    private readonly categories: GoCategoryDelegate,
    private readonly watched: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    void this.getCourseAll();
    void this.featured.fetchFeature();
    this.categories.getAllCategory();
  };

  /** The learner may come back from a video of a collection. */
  readonly onAppear = (): void => this.watched.loadIsWatchedData();

  /** Fetches the next page, or the same one again after a failure. */
  readonly getCourseAll = async (): Promise<void> => {
    const { model, round, lastCursor: after } = this;
    if (model.noMore || model.fetchState === ActivityState.ACTIVE) return;
    const { categories, difficulties } = model.options;
    const query = { categories: categories.join(), difficulties: difficulties.join(), after, number: PAGE };
    const request = createRequest("get", get("hostApiCourse"), "get-video-courses", query);
    const settle = (fetchState: ActivityState, take?: () => void) => {
      if (round !== this.round) return;
      runInAction(() => {
        model.fetchState = fetchState;
        take?.();
      });
    };
    settle(ActivityState.ACTIVE);
    try {
      const { list, lastCursor, hasNextPage } = (await httpClient.request<CollectionPage>(request)).data;
      const courses = list.map((course) => new ObservableGoCourse(course));
      settle(ActivityState.INACTIVE, () => {
        this.lastCursor = lastCursor;
        model.courseList = [...(model.courseList ?? []), ...courses];
        model.noMore = !hasNextPage;
      });
    } catch {
      settle(ActivityState.ERROR);
    }
  };

  readonly setSearchParam = (changes: Partial<CollectionSearch>): void => {
    const { model } = this;
    const options = { ...model.options, ...changes };
    if (JSON.stringify(options) === JSON.stringify(model.options)) return;
    this.round += 1;
    this.lastCursor = "";
    runInAction(() => {
      Object.assign(model, { options, courseList: null, noMore: false, fetchState: ActivityState.INACTIVE });
    });
    void this.getCourseAll();
  };

  readonly goToPage = (tab: CollectionTab): void =>
    runInAction(() => {
      this.model.tab = tab;
    });

  readonly goToSearchTab = (): void => this.goToPage(CollectionTab.ALL);

  readonly openCollection = (courseMiniDetail: ObservableGoCourse): void =>
    this.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, { courseMiniDetail });
}

const { NUMBER_GET_MORE_ITEM: PAGE } = constants;
