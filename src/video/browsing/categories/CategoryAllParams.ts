import type { ScreenName } from "@/core/enums/ScreenName";
import type { NamedCategory } from "./getCategoryName";

export interface CategoryAllParams {
  categories: readonly (NamedCategory & { id: string })[];
  /** They are topics of the news. */
  isNewsTopic?: boolean;
  /** A tap chooses a favourite, in place of opening the category. */
  isEdit?: boolean;
  /** The ids of the learner's favourites. */
  favorite?: readonly string[];
  /** Takes the favourites when the screen closes, those that are new at the end. */
  onBack?(favorite: readonly string[]): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_ALL_SCREEN]: CategoryAllParams;
  }
}
