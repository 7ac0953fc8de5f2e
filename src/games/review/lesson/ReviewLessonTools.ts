import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { GameSpeaker } from "../../framework/play/GameSpeaker";
import type { AdAfterLessonDelegate } from "../../framework/skills/AdAfterLessonDelegate";
import type { SkillCountsDelegate } from "../../framework/skills/SkillCountsDelegate";
import type { SkillSaveResultDelegate } from "../../framework/skills/SkillSaveResultDelegate";
import type { LearningTimerDelegate } from "../../framework/timer/LearningTimerDelegate";
import type { ReviewLessonParams } from "./ReviewLessonParams";

/** What every review lesson works with. `ReviewLessonFactory` makes them. */
export interface ReviewLessonTools {
  observer: Observer;
  learningInfoStore: RootStores["learningInfoStore"];
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  saveResultDelegate: SkillSaveResultDelegate;
  countsDelegate: SkillCountsDelegate;
  adAfterLessonDelegate: AdAfterLessonDelegate;
  speaker: GameSpeaker;
  /** Silent when the learner has switched the sounds of games off. */
  playGameEnd(): void;
  startLesson: ReviewLessonParams["startLesson"];
}
