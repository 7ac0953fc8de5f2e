/*
 * Keeps the star rating and the words of the lesson selected in `courseStore`, and carries out
 * what the learner does with it. The words are tied to the lesson found at construction, whereas
 * rating, reporting and replaying read the store anew through the `lesson` getter.
 */
import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LessonWordsDelegate, ObservableLessonWords } from "../../lesson/LessonWordsDelegate";
import { describeLesson, openLessonReport } from "../../lesson-report/openLessonReport";
import { GgSheetApiDelegate } from "../../rating/GgSheetApiDelegate";

export class ObservableCourseEndGameScreen extends ObservableScreen {
  /** What the learner thinks of the lesson, in stars; 0 until they say so. */
  @observable accessor rate = 0;
  readonly words = new ObservableLessonWords();
}

/** Looks back at the lesson that was selected last. */
export class CourseEndGameScreenDelegate {
  readonly words: LessonWordsDelegate;

  /**
   * With no lesson selected, the words delegate gets an empty object instead of undefined.
   */
  constructor(private readonly screen: OpenScreen<object, ObservableCourseEndGameScreen>) {
    const { observableScreen, rootStore } = screen;
    const lesson = rootStore.courseStore.lessonCourse ?? {};
    this.words = new LessonWordsDelegate(screen, observableScreen.words, { lesson });
  }

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  /**
   * The stars change first and the rating is sent without waiting for it, so the display doesn't
   * depend on the answer.
   */
  readonly selectRate = (rate: number): void => {
    runInAction(() => {
      this.screen.observableScreen.rate = rate;
    });
    void new GgSheetApiDelegate(this.screen).ratingLesson({
      numberRate: rate,
      ...describeLesson(this.lesson, this.screen.rootStore.userStore),
    });
  };

  readonly report = (): void => openLessonReport(this.lesson, this.screen);

  /**
   * Nothing opens without a selected lesson, since the game needs its `path` and its data besides
   * the ids.
   */
  readonly playAgain = (): void => {
    const { lessonCourse } = this.screen.rootStore.courseStore;
    if (!lessonCourse) return;
    this.screen.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      ...this.lesson,
      path: lessonCourse.path,
      lessonDataPlayGame: lessonCourse,
    });
  };

  /**
   * Course and unit ids become strings, 12 turning into "12" and a missing one into an empty
   * string; the lesson id and the names may stay undefined.
   */
  private get lesson() {
    const { courseDetail, unitCourse, lessonCourse } = this.screen.rootStore.courseStore;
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
