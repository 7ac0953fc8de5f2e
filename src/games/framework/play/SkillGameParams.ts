import type { GameScreenName } from "@/state/games/gameTable";

/** What the screen of every skill game takes from its opener. */
export interface SkillGameParams {
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** A play was played to its result. */
  onPlayFinished?(): void;
  /** Closes what lies below, where whoever has finished has nothing left to do. */
  closeOpener?(): void;
  /** Opens another game in place of this one; absent: it takes this one's place. */
  onPlayOtherGame?(screenName: GameScreenName, selectedCategoryNames?: readonly string[]): void;
}
