import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableNewCourseListState } from "../catalogue/ObservableNewCourseListState";

export class ObservableNextCourseScreen extends ObservableScreen {
  readonly newCourseList: ObservableNewCourseListState;
  /** The position of the course in view. */
  @observable accessor activeIndex = 0;

  /** @param currentId the course that the learner comes from */
  constructor(componentId: string, currentId?: string | number) {
    super(componentId, ScreenName.NEXT_COURSE_SCREEN);
    this.newCourseList = new ObservableNewCourseListState(
      currentId === undefined ? undefined : String(currentId),
    );
  }
}
