/*
 * Holds what the collections screen shows: the open page, the chosen levels and topics, the
 * collections found so far and the watched videos.
 */
import { computed, observable, observableRef } from "mobx";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CollectionSearch } from "./CollectionSearch";

export enum CollectionTab {
  ALL = 0,
  FEATURED = 1,
  FILTER = 2,
}

export class ObservableCourseOldScreen extends ObservableScreen {
  @observable accessor tab = CollectionTab.ALL;
  /**
   * Replace this object as a whole; changes inside it are not observed.
   */
  @observableRef accessor options: CollectionSearch = { categories: [], difficulties: [] };
  readonly courseList = new PagedList<ObservableGoCourse>(({ courseID }) => courseID);
  /**
   * The map starts empty and is shallow, so MobX keeps the video sets in it as they are instead of
   * converting them.
   */
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );

  @computed get numberFilters(): number {
    return this.options.categories.length + this.options.difficulties.length;
  }
}
