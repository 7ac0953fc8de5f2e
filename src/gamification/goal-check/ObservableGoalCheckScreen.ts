import { observable, observableRef } from "mobx";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export type GoalPage = "GOAL" | "DAILY_STREAK_COMPLETE" | "LEVEL_UP";

export class ObservableGoalCheckScreen extends ObservableScreen {
  /** In the order in which they are shown; chosen when the screen opens. */
  readonly pages: readonly GoalPage[];
  @observable accessor pageIndex = 0;
  /** Today as far as the replay has come. */
  @observableRef accessor day: Partial<DailyInfo>;

  constructor(pages: readonly GoalPage[], start: Partial<DailyInfo>) {
    super();
    this.pages = pages;
    this.day = start;
  }

  get page(): GoalPage {
    return this.pages[this.pageIndex] ?? "GOAL";
  }
}
