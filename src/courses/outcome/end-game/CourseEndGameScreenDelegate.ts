import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import { describeLesson } from "../../lesson-report/describeLesson";
import { openLessonReport } from "../../lesson-report/openLessonReport";
import type { GgSheetApiDelegate } from "../../rating/GgSheetApiDelegate";
import type { ObservableCourseEndGameScreen } from "./ObservableCourseEndGameScreen";

/** Looks back at the lesson that was selected last. */
export class CourseEndGameScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCourseEndGameScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showReport">,
    private readonly stores: Pick<RootStores, "courseStore" | "userStore">,
    private readonly ratings: Pick<GgSheetApiDelegate, "ratingLesson">,
    readonly words: LessonWordsDelegate,
  ) {}

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  readonly selectRate = (rate: number): void => {
    runInAction(() => {
      this.observableScreen.rate = rate;
    });
    void this.ratings.ratingLesson({
      numberRate: rate,
      ...describeLesson(this.lesson, this.stores.userStore),
    });
  };

  readonly report = (): void => openLessonReport(this.lesson, this.stores.userStore, this.dialogDelegate);

  readonly playAgain = (): void => {
    const { lessonCourse } = this.stores.courseStore;
    if (!lessonCourse) return;
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      ...this.lesson,
      path: lessonCourse.path,
      lessonDataPlayGame: lessonCourse,
    });
  };

  private get lesson() {
    const { courseDetail, unitCourse, lessonCourse } = this.stores.courseStore;
    return {
      courseId: String(courseDetail?._id ?? ""),
      unitId: String(unitCourse?._id ?? ""),
      idLesson: lessonCourse?.id,
      courseName: courseDetail?.title,
      unitName: unitCourse?.title,
      lessonName: lessonCourse?.name,
    };
  }
}
