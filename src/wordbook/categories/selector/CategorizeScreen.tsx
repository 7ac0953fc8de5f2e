/*
 * Defines the CATEGORIZE_SCREEN variant of the shared word book selector.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineCategorySelector } from "./defineCategorySelector";

export const CategorizeScreenContainer = defineCategorySelector(ScreenName.CATEGORIZE_SCREEN);
