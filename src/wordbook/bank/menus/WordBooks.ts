import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { StatusCondition } from "../../sagas/selectByCondition";

/** The terms of one status in some word books, or in a clip book, which is a set of its own. */
export interface WordBooks {
  vocabularyStatus: VocabularyStatus;
  setId: string;
  categoryNames?: readonly string[];
}

export const toFilterCondition = (books: WordBooks): StatusCondition => ({
  filterBy: "VocabularyStatus",
  ...books,
});
