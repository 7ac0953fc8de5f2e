import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { fetchKeptTerms } from "./fetchKeptTerms";

const { ARCHIVED, IGNORED } = VocabularyStatus;

/** The filter that lists the words of a place where none is being learned. */
export type PutAwayFilter = typeof ARCHIVED | typeof IGNORED | VocabularyFilterEnum.ALL;

/** Undefined: there are no words at all. */
export async function findPutAwayWords(
  ...place: Parameters<typeof fetchKeptTerms>
): Promise<PutAwayFilter | undefined> {
  const statuses = (await fetchKeptTerms(...place)).map((term) => term.vocabularyStatus);
  if (statuses.length === 0) return undefined;
  const shared = ([ARCHIVED, IGNORED] as const).find((status) => statuses.every((each) => each === status));
  return shared ?? VocabularyFilterEnum.ALL;
}
