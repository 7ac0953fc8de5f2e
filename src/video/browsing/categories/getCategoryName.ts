/*
 * Picks a category's first non-empty name and translates it; without a category or a name,
 * "Unknown" is translated instead.
 */
import { translateTopic } from "@/core/tables/translateTopic";

export interface NamedCategory {
  display_name?: string | null;
  displayName?: string | null;
  name?: string | null;
}

/** In the language of the app. */
export const getCategoryName = (category?: NamedCategory | null): string =>
  translateTopic(category?.display_name || category?.displayName || category?.name || "Unknown");
