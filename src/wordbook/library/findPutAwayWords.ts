import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { fetchKeptTerms } from "./fetchKeptTerms";

const { ARCHIVED, IGNORED } = VocabularyStatus;

/** The filter that lists the words of a place where none is being learned. */
export type PutAwayFilter = typeof ARCHIVED | typeof IGNORED | VocabularyFilterEnum.ALL;

interface PutAwayWords {
  filter: PutAwayFilter;
  /** That of most of them. */
  status: typeof ARCHIVED | typeof IGNORED;
}

/** Undefined: there are no words at all. */
export async function findPutAwayWords(
  ...place: Parameters<typeof fetchKeptTerms>
): Promise<PutAwayWords | undefined> {
  const statuses = (await fetchKeptTerms(...place)).map((term) => term.vocabularyStatus);
  if (statuses.length === 0) return undefined;
  const ignored = statuses.filter((status) => status === IGNORED).length;
  const status = ignored > statuses.length / 2 ? IGNORED : ARCHIVED;
  return { filter: statuses.every((each) => each === status) ? status : VocabularyFilterEnum.ALL, status };
}
