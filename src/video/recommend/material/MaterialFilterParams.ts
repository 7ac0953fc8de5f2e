/*
 * Types what the opener of the topic and level filter passes: the categories to list, the ids
 * already chosen and an optional receiver of the result, all filed under the screen's name.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import type { NamedCategory } from "../../browsing/categories/getCategoryName";

export interface MaterialFilterParams {
  categories: readonly (NamedCategory & { id: string })[];
  selectedCategories: readonly string[];
  selectedLevels: readonly number[];
  /** Takes a changed choice. */
  onBack?(categories: readonly string[], levels: readonly number[]): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATERIAL_FILTER_SCREEN]: MaterialFilterParams;
  }
}
