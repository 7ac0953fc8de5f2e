import type { GameScreenName } from "@/exercises/play/GameScreenName";

/** What the screen of every skill game takes from its opener. */
export interface SkillGameParams {
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** A play was played to its result. */
  onPlayFinished?(): void;
  /** Opens another game in place of this one. */
  onPlayOtherGame?(screenName: GameScreenName, selectedCategoryNames?: readonly string[]): void;
}
