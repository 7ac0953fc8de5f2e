import type { DatabaseTransaction } from "@/platform/database/types";

const HAS_LISTED_ID = `vocabularyLocalId IN (
  SELECT vocabularyLocalId FROM wend_vocabulary WHERE vocabularyId IN (SELECT value FROM json_each(?)))`;
const REMOVE_FROM_OVERVIEW = `DELETE FROM wend_vocabulary_overview WHERE ${HAS_LISTED_ID}`;
const ADD_TO_OVERVIEW = `INSERT INTO wend_vocabulary_overview
  SELECT * FROM wend_vocabulary_overview_source WHERE ${HAS_LISTED_ID}`;
const FIND_OLDEST_WORDS = `UPDATE wend_word_book_overview AS book SET createdAt = (
    SELECT min(createdAt) FROM wend_vocabulary_overview
    WHERE (setId, vocabularyStatus, categoryName, isWord) = (book.setId, book.vocabularyStatus, book.categoryName, 1)
  ) WHERE createdAt IS NULL AND totalCount > 0`;

/** Makes the rows of these terms anew, by which lists, counts and reviews select them. */
export function writeOverview(transaction: DatabaseTransaction, vocabularyIds: readonly string[]): void {
  // Not replaced in one step: the sums of the word books would not hear of the rows that go.
  transaction.executeSql(REMOVE_FROM_OVERVIEW, [JSON.stringify(vocabularyIds)]);
  transaction.executeSql(ADD_TO_OVERVIEW, [JSON.stringify(vocabularyIds)]);
  transaction.executeSql(FIND_OLDEST_WORDS);
}

export function removeFromOverview(transaction: DatabaseTransaction, vocabularyIds: readonly string[]): void {
  transaction.executeSql(REMOVE_FROM_OVERVIEW, [JSON.stringify(vocabularyIds)]);
  transaction.executeSql(FIND_OLDEST_WORDS);
}
