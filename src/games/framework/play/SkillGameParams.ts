import type { ScreenName } from "@/core/enums/ScreenName";

/** What the screen of every skill game takes from its opener. */
export interface SkillGameParams {
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** Opens another game in place of this one. */
  onPlayOtherGame?(screenName: ScreenName, selectedCategoryNames?: readonly string[]): void;
}
