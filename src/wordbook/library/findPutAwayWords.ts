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

/** Undefined: there are no words at all, or some have just arrived that are being learned. */
export async function findPutAwayWords(
  ...place: Parameters<typeof fetchKeptTerms>
): Promise<PutAwayWords | undefined> {
  const statuses = (await fetchKeptTerms(...place)).map((term) => term.vocabularyStatus);
  const count = (wanted: VocabularyStatus) => statuses.filter((status) => status === wanted).length;
  const [archived, ignored] = [count(ARCHIVED), count(IGNORED)];
  if (statuses.length === 0 || archived + ignored < statuses.length) return undefined;
  const status = ignored > archived ? IGNORED : ARCHIVED;
  return { filter: archived > 0 && ignored > 0 ? VocabularyFilterEnum.ALL : status, status };
}
