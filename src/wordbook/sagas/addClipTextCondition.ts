import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { VocabularyModel } from "@/database/models/VocabularyModel";
import { addIdCondition, type TermQuery } from "@/database/queries/terms";
import type { DatabaseHandle } from "@/platform/database/types";
import { readVideoFacts } from "@/state/video/readVideoFacts";

/** More than anybody cuts by hand. */
const ALL_CLIPS = { sortType: VocabularySortType.UNSORTED, limit: 10_000 };

/** Clips with the typed text in their title or first line. Both are encoded extra fields, which SQL cannot search. */
export async function addClipTextCondition(
  query: TermQuery,
  typedText: string,
  userDb: DatabaseHandle,
  vocabularyModel: VocabularyModel,
): Promise<TermQuery> {
  const typed = typedText.toLowerCase();
  const found = (await vocabularyModel.getPage(userDb, query, ALL_CLIPS)).filter(({ vocabularyText }) => {
    const { title, firstLine } = readVideoFacts(vocabularyText);
    return `${title}\n${firstLine}`.toLowerCase().includes(typed);
  });
  return addIdCondition(
    query,
    found.map(({ vocabularyId }) => vocabularyId),
  );
}
