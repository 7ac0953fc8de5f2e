import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import type { VocabularyFilter } from "../../categories/terms/vocabularyFilters";

const { ALL } = VocabularyFilterEnum;

/** A tap chooses one filter alone, or takes it out of several. Without any, all words are shown. */
export function toggleFilter(
  filters: readonly VocabularyFilter[],
  tapped: VocabularyFilter,
): readonly VocabularyFilter[] {
  if (tapped === ALL || !filters.includes(tapped)) return [tapped];
  const rest = filters.filter((filter) => filter !== tapped && filter !== ALL);
  return rest.length > 0 ? rest : [ALL];
}
