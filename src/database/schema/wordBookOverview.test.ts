/*
 * Checks that the sums kept by triggers equal a fresh count over the terms' overview. The changes
 * run one by one on the same database, each in its own transaction, and both queries are compared
 * after each, so a failure points to the first change that broke the sums.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseTransaction } from "@/platform/database/types";
import { VocabularyBuilder } from "../builders/VocabularyBuilder";
import type { VocabularyChange } from "../models/writeTerms";
import { CHINESE, createLearner, daysAgo, ENGLISH } from "../testing/createLearner";

/**
 * A word book that has lost its last word keeps its row with zeros, while the count below has no
 * group for it. One level column per skill stands for the rest.
 */
const SUMS = `SELECT setId, vocabularyStatus, categoryName, createdAt, totalCount, challengePoint, srLevel4To6Count,
  wrLevel0Count, skLevel9To10Count FROM wend_word_book_overview WHERE totalCount != 0 ORDER BY 1, 2, 3`;
const COUNTED = `SELECT setId, vocabularyStatus, categoryName, min(createdAt) AS createdAt, count(*) AS totalCount,
  sum(challengePoint) AS challengePoint, sum(level IN (4, 5, 6)) AS srLevel4To6Count,
  sum(writingLevel = 0) AS wrLevel0Count, sum(speakingLevel >= 9) AS skLevel9To10Count
  FROM wend_vocabulary_overview WHERE isWord GROUP BY 1, 2, 3 ORDER BY 1, 2, 3`;

test("the sums of the word books follow every kind of change, also when the oldest word leaves", async () => {
  const {
    userDb,
    models: { vocabularyModel },
  } = await createLearner();
  const edit = (change: VocabularyChange, setId?: string) => (transaction: DatabaseTransaction) =>
    vocabularyModel.updateVocabulary(transaction, change, setId, "local");
  const fig = new VocabularyBuilder().build({
    vocabularyId: "fig",
    vocabularyText: "fig",
    category: { categoryName: "Fruit" },
    createdAt: daysAgo(900),
  });
  // The order matters, as later edits need fig to be there. Its levels 5 and 9 and its 7 points
  // must move with it from Fruit to Dried and back. "category_run" stops being a word, so it
  // leaves the sums though its term stays.
  const changes: ((transaction: DatabaseTransaction) => void)[] = [
    (transaction) => vocabularyModel.insertVocabulary(transaction, fig, ENGLISH, "remote"),
    edit({ vocabularyId: "fig", level: 5, challengePoint: 7, speaking: { level: 9 } }),
    edit({ vocabularyId: "fig", category: { categoryName: "Dried" } }),
    edit({ vocabularyId: "fig", category: { categoryName: "Fruit" } }),
    edit({ vocabularyId: "apple", vocabularyStatus: VocabularyStatus.ARCHIVED }),
    edit({ vocabularyId: "pear" }, CHINESE),
    edit({ vocabularyId: "run", vocabularyText: "category_run" }),
    (transaction) => vocabularyModel.deleteMultipleVocabulary(transaction, ["fig"]),
  ];
  for (const change of changes) {
    await userDb.transaction(change);
    expect(await userDb.executeSql(SUMS)).toEqual(await userDb.executeSql(COUNTED));
  }
});
