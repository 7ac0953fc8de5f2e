import type { ScreenName } from "@/core/enums/ScreenName";
import type { CourseGroup } from "@/state/content/CourseShowcase";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";

/** What opens a lesson. */
interface LessonPlay {
  idLesson: string | number;
  unitId: string | number;
  courseName: string;
  unitName: string;
  lessonName: string;
  /** Where its questions are. */
  path: string;
  lessonDataPlayGame: CourseLesson;
  /** The questions in the order in which they were last played, how many of them are passed, and what they have brought. */
  lessonProgress: LessonProgress["questionArray"];
  currentIndex: number;
  point: number;
  bonus: LessonProgress["bonus"];
  openQuestion: LessonProgress["openQuestion"];
  grades: LessonProgress["grades"];
  /** Opens the next lesson. The player is closed by then. */
  nextLesson(): void;
  /** The lesson is due for review: the next due lesson follows it. */
  isReview: boolean;
  /** The position, among all cards of the lesson, of the flash card to begin with. */
  indexFlashCard: number;
  /** Shows what lessons are like, before there is a learner: nothing is kept of it. */
  isDemo: boolean;
  /** The demo was played to its end, with a star for each answer that was right at once. */
  onDemoPlayed(stars: number): void;
}

/** What opens the test that lets the learner skip a group of units, or the final exam. */
interface ShortCutPlay {
  isShortCut: boolean;
  indexGroup: number;
  /** The units of the course, by id. */
  unitSet: ReadonlyMap<number, ObservableUnitCourse>;
  /** The units of the group. */
  unitsOrder: readonly number[];
  /** Where the learner goes on after passing it; empty after the last group. */
  lastUnitId: string | number;
  lastLessonId: string | number;
  group: Pick<CourseGroup, "unitsOrder" | "shortcuts">;
  isFinalExam: boolean;
}

export interface CourseGameParams extends Partial<LessonPlay>, Partial<ShortCutPlay> {
  courseId: string | number;
  /** The player was left, and is closed by then. */
  onBack?(): void;
  /** Openers know both. The player counts the steps anew, and sees for itself whether there is a connection. */
  processIndex?: number;
  isOffline?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.COURSE_GAME_SCREEN]: CourseGameParams;
  }
}
