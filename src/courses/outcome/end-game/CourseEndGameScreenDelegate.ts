import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import type { GgSheetApiDelegate } from "../../rating/GgSheetApiDelegate";
import type { ObservableCourseEndGameScreen } from "./ObservableCourseEndGameScreen";

/** Looks back at the lesson that was selected last. */
export class CourseEndGameScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCourseEndGameScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showReport">,
    private readonly ggSheetApiDelegate: Pick<GgSheetApiDelegate, "rattingLession">,
    private readonly stores: Pick<RootStores, "courseStore" | "userStore">,
    readonly words: LessonWordsDelegate,
  ) {}

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  readonly selectRate = (rate: number): void => {
    runInAction(() => {
      this.observableScreen.rate = rate;
    });
    this.ggSheetApiDelegate.rattingLession({ numberRate: rate, ...this.describeLesson() });
  };

  readonly report = (): void => {
    const { courseId, unitId, lessionId, userId, email, ...names } = this.describeLesson();
    const { courseName, unitName, lessonName } = names;
    this.dialogDelegate.showReport(
      courseId,
      unitId,
      lessionId,
      userId,
      email,
      courseName,
      unitName,
      lessonName,
    );
  };

  readonly playAgain = (): void => {
    const { courseDetail, unitCourse, lessonCourse } = this.stores.courseStore;
    if (!lessonCourse) return;
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      courseId: String(courseDetail?._id ?? ""),
      unitId: String(unitCourse?._id ?? ""),
      idLession: lessonCourse.id,
      courseName: courseDetail?.title,
      unitName: unitCourse?.title,
      lessonName: lessonCourse.name,
      path: lessonCourse.path,
      lessionDataPlayGame: lessonCourse,
    });
  };

  private describeLesson() {
    const { courseDetail, unitCourse, lessonCourse } = this.stores.courseStore;
    const { userId, email } = this.stores.userStore.existingCurrentUser;
    return {
      courseId: String(courseDetail?._id ?? ""),
      unitId: String(unitCourse?._id ?? ""),
      lessionId: String(lessonCourse?.id ?? ""),
      userId,
      email,
      courseName: courseDetail?.title ?? "",
      unitName: unitCourse?.title ?? "",
      lessonName: lessonCourse?.name ?? "",
    };
  }
}
