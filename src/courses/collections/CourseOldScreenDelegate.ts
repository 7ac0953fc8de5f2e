import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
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
  constructor(
    private readonly model: ObservableCourseOldScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    readonly featured: GoCourseDelegate,
    private readonly categories: GoCategoryDelegate,
    private readonly watched: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    this.getCourseAll();
    void this.featured.fetchFeature();
    this.categories.getAllCategory();
  };

  /** The learner may come back from a video of a collection. */
  readonly onAppear = (): void => this.watched.loadIsWatchedData();

  private getCourseAll(): void {
    const { courseList, options } = this.model;
    const search = { categories: options.categories.join(), difficulties: options.difficulties.join() };
    courseList.clear();
    void courseList.start<string>(async ({ cursor: after = "" }) => {
      const query = { ...search, after, number: PAGE };
      const request = createRequest("get", get("hostApiCourse"), "get-video-courses", query);
      const { list, lastCursor, hasNextPage } = (await httpClient.request<CollectionPage>(request)).data;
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
    this.getCourseAll();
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
