import { formatNumber } from "@/core/strings/formatNumber";
import { joinTexts } from "@/core/strings/joinTexts";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";

/** There is room for two names. */
const MOST_NAMED = 2;

/** The word books that a game takes its words from. Without names, these are all. */
export function nameCategories(names: readonly string[] = []): string {
  if (names.length > MOST_NAMED) return `${formatNumber(names.length)} ${strings.wordbooks}`;
  return joinTexts(names.map(nameWordBook)) || strings.All_categories;
}
