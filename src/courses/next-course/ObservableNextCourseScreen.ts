import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableNewCourseListState } from "../catalogue/ObservableNewCourseListState";

export class ObservableNextCourseScreen extends ObservableScreen {
  readonly newCourseList: ObservableNewCourseListState;
  /** The position of the course in view. */
  @observable accessor activeIndex = 0;

  /** @param currentId the course that the learner comes from */
  constructor(currentId?: string | number) {
    super();
    this.newCourseList = new ObservableNewCourseListState(
      currentId === undefined ? undefined : String(currentId),
    );
  }
}
