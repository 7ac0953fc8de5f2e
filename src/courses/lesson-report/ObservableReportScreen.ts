import { observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ReportReason } from "./getReportReasons";

export interface ReportedLesson {
  courseId: string;
  unitId: string;
  lessonId: string;
  userId: string;
  email: string;
  courseName: string;
  unitName: string;
  lessonName: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_REPORT_LESSON]: ReportedLesson;
  }
}

export class ObservableReportScreen extends ObservableScreen {
  /** The positions of the ticked reasons, in the order in which they were ticked. */
  @observableRef accessor selectedArr: readonly number[] = [];
  /** Says what the reasons do not. */
  @observable accessor text = "";
  @observable accessor sending: "now" | "failed" | undefined;

  constructor(
    readonly items: readonly ReportReason[],
    readonly lesson: ReportedLesson,
  ) {
    super();
  }
}
