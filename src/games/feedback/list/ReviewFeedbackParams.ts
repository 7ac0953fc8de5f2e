import type { Feedback } from "@/core/enums/Feedback";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { LessonType } from "@/exercises/skills/lessonTypeTable";
import type { SavedTerm } from "@/state/terms/SavedTerm";

type Grades = ReadonlyMap<string, Feedback>;

export interface ReviewFeedbackParams {
  lessonType: LessonType;
  /** By id, as they were before the play. */
  vocabularyList: ReadonlyMap<string, SavedTerm>;
  originalFeedbackList: Grades;
  /** The hours that level 1 waits in the game or lesson. */
  initialInterval: number;
  /** The play moved no level: its grades cannot be changed. */
  isReview: boolean;
  title?: string;
  /** Gets all grades once changed ones are stored. */
  onSaveSucceeded(feedbackList: Map<string, Feedback>): void;
  /** Starts the next play of the same game. */
  playNext?(): void;
  /** Leaves the game. */
  quit?(): void;
  /** A play that trained several skills has a list for each. */
  originalFeedbackSpeakList?: Grades;
  originalFeedbackWritingList?: Grades;
  originalFeedbackInputList?: Grades;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REVIEW_FEEDBACK_SCREEN]: ReviewFeedbackParams;
  }
}
