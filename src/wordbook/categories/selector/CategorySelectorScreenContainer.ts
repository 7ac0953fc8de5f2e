/*
 * Defines the CATEGORY_SELECTOR_SCREEN variant of the shared word book selector.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineCategorySelector } from "./defineCategorySelector";

export const CategorySelectorScreenContainer = defineCategorySelector(ScreenName.CATEGORY_SELECTOR_SCREEN);
