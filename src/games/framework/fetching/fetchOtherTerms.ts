import type { FetchVocabularyDelegate } from "./FetchVocabularyDelegate";
import type { GameTerm } from "./formatGameTerms";

const COUNT = 20;

/** Some words of the learner, whether due or not, to choose from. Without them a game goes on with its own. */
export const fetchOtherTerms = (
  fetchVocabularyDelegate: Pick<FetchVocabularyDelegate, "allFetch">,
  done: (terms: readonly GameTerm[]) => void,
): void =>
  fetchVocabularyDelegate.allFetch(0, undefined, COUNT, {
    onFetching: () => {},
    onFetchSucceeded: done,
    onFetchFailed: () => done([]),
  });
