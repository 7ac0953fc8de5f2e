import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import { ObservableLessonWords } from "../../lesson/ObservableLessonWords";
import { describeLesson } from "../../lesson-report/describeLesson";
import { openLessonReport } from "../../lesson-report/openLessonReport";
import type { GgSheetApiDelegate } from "../../rating/GgSheetApiDelegate";

export class ObservableCourseEndGameScreen extends ObservableScreen {
  /** What the learner thinks of the lesson, in stars; 0 until they say so. */
  @observable accessor rate = 0;
  readonly words = new ObservableLessonWords();
}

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
