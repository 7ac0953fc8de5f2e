/*
 * Holds the ids by which the parts of the word book selector are found; the id of an entry is
 * built from its name, so "Food" gives SELECT_BTN_BY_CATEGORY_NAME_Food.
 */
import { ScreenName } from "@/core/enums/ScreenName";

export const CategorySelectorScreenIds = {
  /** The same form serves two screens. */
  TOP_BAR: {
    [ScreenName.CATEGORY_SELECTOR_SCREEN]: "CATEGORY_SELECTOR_TOP_BAR",
    [ScreenName.CATEGORIZE_SCREEN]: "CATEGORIZE_TOP_BAR",
  },
  DONE_BTN: {
    [ScreenName.CATEGORY_SELECTOR_SCREEN]: "DONE_BTN",
    [ScreenName.CATEGORIZE_SCREEN]: "SAVE_BTN",
  },
  SEARCH_INPUT: "CATEGORY_SEARCH_INPUT",
  ALL_BTN: "ALL_CATEGORIES_BTN",
  SELECT_BTN_BY_CATEGORY_NAME: (name: string) => `SELECT_BTN_BY_CATEGORY_NAME_${name}`,
} as const;
