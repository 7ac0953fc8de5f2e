import type { Grade } from "@/core/enums/Grade";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { LessonTypeName } from "@/exercises/skills/lessonTypeTable";
import type { SavedTerm } from "@/state/terms/SavedTerm";

type Grades = ReadonlyMap<string, Grade>;

export interface ReviewGradeParams {
  lessonType: LessonTypeName;
  /** By id, as they were before the play. */
  vocabularyList: ReadonlyMap<string, SavedTerm>;
  originalGradeList: Grades;
  /** The hours that level 1 waits in the game or lesson. */
  initialInterval: number;
  /** The play moved no level: its grades cannot be changed. */
  isReview: boolean;
  title?: string;
  /** Gets all grades once changed ones are stored. */
  onSaveSucceeded(gradeList: Map<string, Grade>): void;
  /** Starts the next play of the same game. */
  playNext?(): void;
  /** Leaves the game. */
  quit?(): void;
  /** A play that trained several skills has a list for each. */
  originalGradeSpeakList?: Grades;
  originalGradeWritingList?: Grades;
  originalGradeInputList?: Grades;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REVIEW_GRADE_SCREEN]: ReviewGradeParams;
  }
}
