import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableOnboardingSuggestCourseScreen extends ObservableScreen {
  /** The answers are still being looked at. */
  @observable accessor isLoading = true;
  /** How far that is, from 0 to 100. */
  @observable accessor percent = 0;
  @observable accessor finishLoading = false;
  /** How an advanced learner likes to learn: 0 with videos, 1 with news. */
  @observable accessor selectedIndex: 0 | 1;

  /** `likesNews`: an answer that was given before is not asked for again. */
  constructor(likesNews: boolean) {
    super();
    this.selectedIndex = likesNews ? 1 : 0;
  }
}
