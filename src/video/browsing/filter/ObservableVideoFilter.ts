import { action, computed, observable, observableRef } from "mobx";
import { constants } from "@/core/tables/constants";
import type { VideoQuery } from "../../catalogue/VideoApi";

const { durList } = constants;
const MINUTE = 60;

const toggle = <Item>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

/** What narrows a list of videos. What is empty does not. */
export class ObservableVideoFilter {
  /** Ids of levels. */
  @observableRef accessor difficulties: readonly number[] = [];
  @observableRef accessor categories: readonly string[] = [];
  /** The id of a row of `durList`; the first one is for any length. */
  @observable accessor duration: number = durList[0].id;
  /** Codes of `statusList`. The catalogue knows nothing of them: they sift what it has answered. */
  @observableRef accessor statuses: readonly number[] = [];

  /** As the catalogue is asked. */
  @computed get options(): VideoQuery {
    const range: readonly number[] = durList.flatMap((row) =>
      row.id === this.duration && "arr" in row ? row.arr : [],
    );
    const [minDuration, maxDuration] = range.map((minutes) => minutes * MINUTE);
    return { difficulties: this.difficulties, categories: this.categories, minDuration, maxDuration };
  }

  get isEmpty(): boolean {
    const { difficulties, categories, statuses, duration } = this;
    return difficulties.length + categories.length + statuses.length === 0 && duration === durList[0].id;
  }

  @action toggleLevel(id: number): void {
    this.difficulties = toggle(this.difficulties, id);
  }

  @action toggleCategory(id: string): void {
    this.categories = toggle(this.categories, id);
  }

  @action setDuration(id: number): void {
    this.duration = id;
  }

  @action toggleStatus(status: number): void {
    this.statuses = toggle(this.statuses, status);
  }
}
