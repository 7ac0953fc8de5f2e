/*
 * Picks the categories to show and orders them by displayed name; filter makes a new array, so the
 * in-place sort leaves the caller's untouched.
 */
import { baseConstants } from "@/core/config/baseConstants";
import { isReviewMode } from "@/core/config/remoteSettings";
import { getCategoryName, type NamedCategory } from "./getCategoryName";

/**
 * Consulted in review mode only, where an id missing here is left out.
 */
const released: Readonly<Record<string, boolean>> = baseConstants.catReviewMode;

/** The categories that this version may show, by name. */
export const catsSortByAlphaName = <Category extends NamedCategory & { id: string }>(
  categories: readonly Category[],
): Category[] =>
  categories
    .filter(({ id }) => !isReviewMode() || released[id])
    .sort((a, b) => getCategoryName(a).localeCompare(getCategoryName(b)));
