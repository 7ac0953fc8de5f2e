import { categories, definitions, vocabulary, writings } from "../rows/trackedTables";
import { CHINESE, createLearner } from "../testing/createLearner";

test("terms are sent with exactly their changed parts, until the server has each of them", async () => {
  const { userDb, models } = await createLearner();
  const getDue = () => models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(userDb, 10);
  const change = { vocabularyId: "apple", level: 5 };
  await userDb.transaction((transaction) => {
    vocabulary.update(transaction, change, "local");
    writings.update(transaction, change, "local");
    definitions.update(transaction, { definitionId: "run 2", meaning: "vận hành" }, "local");
    vocabulary.update(transaction, { vocabularyId: "run", setId: CHINESE }, "local");
    categories.upsert(transaction, { vocabularyId: "pear", categoryName: "Trees" }, "local");
  });
  const upload = await getDue();
  expect(upload.vocabularyList).toEqual([
    { vocabularyId: "apple", level: 5, writing: { level: 5 } },
    { vocabularyId: "pear", category: expect.objectContaining({ categoryName: "Trees" }) },
    { vocabularyId: "run", definitions: [{ definitionId: "run 2", meaning: "vận hành" }] },
  ]);
  expect(upload.vocabularyIdSetIdPairs).toEqual([["run", CHINESE]]);

  await userDb.transaction((transaction) => vocabulary.update(transaction, { ...change, level: 6 }, "local"));
  await userDb.transaction((transaction) =>
    upload.markVocabularyListAsSynced(transaction, ["apple", "pear"]),
  );
  const rest = await getDue();
  expect(rest.vocabularyList).toMatchObject([{ vocabularyId: "apple", level: 6 }, { vocabularyId: "run" }]);
  await userDb.transaction((transaction) => rest.markVocabularyListAsSynced(transaction, ["apple", "run"]));
  expect((await getDue()).vocabularyList).toEqual([]);
});
