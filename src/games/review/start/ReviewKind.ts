import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";

export type ReviewStartName =
  ScreenName.SPACED_REPETITION_SCREEN | ScreenName.FLASHCARD_LISTENING_SCREEN | ScreenName.WRITING_SCREEN;

/** What tells one start screen from another. */
export interface ReviewKind<Name extends ReviewStartName = ReviewStartName> {
  screenName: Name;
  lessonScreen:
    | ScreenName.SPACED_REPETITION_LESSON_SCREEN
    | ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN
    | ScreenName.WRITING_LESSON_SCREEN;
  faqScreen: PlainScreenName;
  settingsScreen: PlainScreenName;
  skill: TypeSkillGame;
  /** What analytics call it. */
  game: string;
  /** Read while drawing, so that they follow the display language. */
  getTexts(): { name: string; description: string };
  /** Absent: every term can be reviewed. */
  canAsk?(term: GameTerm): boolean;
  SettingsDelegate: new (
    eventBus: EventBus,
    setStore: ObservableSetStore,
  ) => { getCurrentSettings(): { initialInterval: number; limit: number; reviewPriority: ReviewPriority } };
}
