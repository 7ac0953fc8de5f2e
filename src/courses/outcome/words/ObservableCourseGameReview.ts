import { observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { GameScreenName } from "@/state/games/gameTable";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableLessonWords } from "../../lesson/LessonWordsDelegate";
import type { CourseContext } from "../../records/CourseContext";
import type { CountsBySkill } from "./CountsTermDelegate";

/** A game to practise saved words with. */
export interface ReviewGame {
  screenName: GameScreenName;
  /** All word books when there are none. */
  selectedCategoryNames?: readonly string[];
}

export interface CourseGameReviewParams {
  /** The title. */
  name: string;
  /** The words of the lesson that was played. */
  contexts: CourseContext[];
  hideIds: string;
  courseId: string;
  unitId: string;
  lessonId: string;
  courseName: string;
  unitName: string;
  lessonName: string;
  /** There are due or new words in any word book. */
  isReviewWordAll: boolean;
  /** The same of the chosen word book, until its words are counted. */
  isReviewWordByCategory: boolean;
  /** The lesson also counts as a review of the words that are saved only now. */
  onWordSaved(): Promise<void>;
  /** Plays the game, or else leaves the player. This screen is closed by then. */
  onBack(game?: ReviewGame): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.COURSE_GAME_REVIEW_SCREEN]: CourseGameReviewParams;
  }
}

export class ObservableCourseGameReview extends ObservableScreen {
  readonly words = new ObservableLessonWords();
  /** Of the chosen word book; nothing until they are counted. */
  @observableRef accessor counts: CountsBySkill | undefined;
}
