/*
 * Takes terms through storing, editing, downloading, searching, bulk changes and deleting, and
 * looks at the outcome in lists, searches and look-ups of duplicates. openTerms prepares a learner
 * and wraps the model calls: add and edit each write in a transaction of their own, while list,
 * search and type return texts in the order the model gave them. The tests share the builder and
 * the paging in byName, and call openTerms for a learner of their own. Many expected lists name
 * terms that createLearner prepared, so a new term there can change several results here.
 */
import { set as setRemoteSetting } from "@/core/config/remoteSettings";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { VocabularyBuilder, type VocabularyFields } from "../builders/VocabularyBuilder";
import { selectTerms, type TermFilter } from "../queries/terms";
import { CATEGORIES, CHINESE, createLearner, daysAgo, ENGLISH } from "../testing/createLearner";
import type { VocabularyChange } from "./writeTerms";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;
/**
 * The limit lies well above the seven terms of the longest list expected with it, so no list is
 * cut short unnoticed.
 */
const byName = { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: 20 };
const builder = new VocabularyBuilder();

/**
 * Events are collected from after the preparation on, so a test sees its own writes alone.
 */
async function openTerms() {
  const learner = await createLearner();
  const { userDb, databaseEvents, models } = learner;
  const { vocabularyModel } = models;
  const events: string[] = [];
  databaseEvents.subscribe((event) => events.push(event));
  const add = (fields: VocabularyFields, setId = ENGLISH) =>
    userDb.transaction((transaction) =>
      vocabularyModel.insertVocabulary(transaction, builder.build(fields), setId, "local"),
    );
  // Defaults to an edit by the learner in the set the term already has; setId comes last because
  // it is needed only for a move.
  const edit = (term: VocabularyChange, source: "local" | "remote" = "local", setId?: string) =>
    userDb.transaction((transaction) => vocabularyModel.updateVocabulary(transaction, term, setId, source));
  const getTerm = async (id: string) => (await vocabularyModel.getVocabularyById(userDb, id))?.vocabulary;
  // The filter is spread after the set, so a test can look into another set by passing its own
  // setId.
  const list = async (filter: TermFilter) =>
    toTexts(await vocabularyModel.getVocabularyList(userDb, { setId: ENGLISH, ...filter }, byName));
  const search = async (typed: string) =>
    toTexts(await vocabularyModel.getVocabularyListBySearching(userDb, ENGLISH, typed, byName));
  // A second way to search, through the spaced repetition model. It matches pieces inside a text,
  // and is tested beside search because the two must agree on edited terms.
  const type = async (textSearch: string) =>
    toTexts(
      await models.spacedRepetitionModel.getVocabularyListMultiFilter(
        userDb,
        { setId: ENGLISH, statusFilters: [], textSearch },
        byName,
      ),
    );
  return { ...learner, vocabularyModel, events, add, edit, getTerm, list, search, type };
}

/**
 * Keeps the order of the list, so comparing the texts checks the sorting as well.
 */
const toTexts = ({ vocabularyList }: { vocabularyList: { vocabularyText: string }[] }) =>
  vocabularyList.map(({ vocabularyText }) => vocabularyText);

test("a stored term reads back with all its parts, the default picture standing for a missing one", async () => {
  const { add, getTerm } = await openTerms();
  const term = builder.build({
    vocabularyId: "fig",
    vocabularyText: "fig\n[image: https://example.com/fig.png]",
    definitions: [{ meaning: "quả sung" }, { meaning: "cây sung" }],
    category: { categoryName: "Fruit" },
    writing: { level: 2, lastWrittenAt: daysAgo(3), disabled: true },
    level: 4,
    lastLearnedAt: daysAgo(2),
    createdAt: daysAgo(9),
  });
  await add(term);
  const stored = await getTerm("fig");
  // Dates are compared exactly, which works because daysAgo(2) gives the same moment here as when
  // the term was built. The word book was given no picture, yet one reads back.
  expect(stored).toMatchObject({
    vocabularyText: term.vocabularyText,
    level: 4,
    lastLearnedAt: daysAgo(2),
    createdAt: daysAgo(9),
    challengePoint: 0,
    definitions: [{ meaning: "quả sung" }, { meaning: "cây sung" }],
    category: { categoryName: "Fruit", categoryImage: expect.stringContaining("favicon-96x96.png") },
    writing: { level: 2, lastWrittenAt: daysAgo(3), disabled: true },
  });
  // A skill that was not given stays missing instead of reading back as an empty one.
  expect(stored?.speaking).toBeUndefined();
  expect(await getTerm("nobody's")).toBeUndefined();
});

// An empty filter leaves out archived terms. Leaving out categoryNames means any word book, while
// an empty list means none and finds nothing. "Default wordbook" stands for terms that have no
// book. Asking for ids does not lift the other conditions: typo is a deleted term and stays out.
test.each<[string, TermFilter, string[]]>([
  ["the terms under review", {}, ["apple", "category theory", "library", "pear", "plum", "run", "star"]],
  ["archived ones", { statuses: [ARCHIVED] }, ["cat"]],
  ["one word book", { categoryNames: ["Fruit"] }, ["apple", "pear", "plum"]],
  [
    "a word book and the terms without one",
    { categoryNames: ["Default wordbook", "Study"] },
    ["category theory", "library", "run", "star"],
  ],
  ["no word book", { categoryNames: [] }, []],
  ["certain terms", { vocabularyIds: ["run", "typo", "书"] }, ["run"]],
])("a list holds %s", async (_, filter, texts) => {
  const { list } = await openTerms();
  expect(await list(filter)).toEqual(texts);
});

test("pages follow the order of names whatever their case, and tell the number of all terms", async () => {
  const { add, vocabularyModel, userDb } = await openTerms();
  // The second line is an extra field of the term. getPage cuts it off, so the expected names stay
  // short.
  await add({ vocabularyText: "Banana\n[image: x]" });
  const getPage = async (sortType: VocabularySortType, offset: number) => {
    const page = { sortType, limit: 2, offset };
    const result = await vocabularyModel.getVocabularyList(userDb, { setId: ENGLISH }, page);
    // The seven prepared terms and Banana make eight, whatever part of them the page shows.
    expect(result.totalCount).toBe(8);
    return toTexts(result).map((text) => text.split("\n")[0]);
  };
  expect(await getPage(VocabularySortType.SORT_BY_NAME_ASC, 0)).toEqual(["apple", "Banana"]);
  // Eight terms less an offset of 6 leave the last two, which are the first two of the rising
  // order turned round.
  expect(await getPage(VocabularySortType.SORT_BY_NAME_DESC, 6)).toEqual(["Banana", "apple"]);
  expect(await getPage(VocabularySortType.SORT_BY_LEVEL_DESC, 0)).toEqual(["library", "category theory"]);
  setRemoteSetting("noIgnoreCase", true);
  // With case counted, "B" (code 66) sorts before "a" (code 97), so Banana moves ahead of apple.
  expect(await getPage(VocabularySortType.SORT_BY_NAME_ASC, 0)).toEqual(["Banana", "apple"]);
  // The setting lives outside the learner, so it is put back for the tests that follow.
  setRemoteSetting("noIgnoreCase", false);
});

test("searches find terms by their present texts and meanings, each once, without deleted ones and markers", async () => {
  const { edit, search, type } = await openTerms();
  // typo is a deleted term and "fruit" names a word book, so neither search may find anything.
  expect([await search("typo"), await search("fruit"), await search("apple")]).toEqual([[], [], ["apple"]]);
  await edit({ vocabularyId: "apple", vocabularyText: "red apple" });
  // A second rename, so that the index has to drop a text which an edit put there, not just the
  // prepared one. "red" must then find nothing, and "gre" finds the new text by its beginning.
  await edit({ vocabularyId: "apple", vocabularyText: "green apple" });
  expect([await search("red"), await search("gre")]).toEqual([[], ["green apple"]]);

  await edit({ vocabularyId: "run", definitions: [{ definitionId: "run 1", meaning: "chạy nhanh, điều" }] });
  expect(await search("điều")).toEqual(["run"]);
  // Both words come from one meaning, "chạy nhanh, điều", so a word is found wherever it stands in
  // it, the one after the comma included.
  expect(await search("nhanh")).toEqual(["run"]);
  expect(await type("điều")).toEqual(["run"]);
  // "EEN AP" is found inside "green apple", across the space and whatever its case. "%" and "_"
  // are wildcards in SQL's LIKE; here they have to count as plain characters, or they would match
  // every term.
  expect([await type("EEN AP"), await type("%"), await type("_"), await type("lỗi")]).toEqual([
    ["green apple"],
    [],
    [],
    [],
  ]);
});

test("a download keeps what the learner has changed, in the lists, the searches and the look-up of duplicates", async () => {
  const { add, edit, getTerm, search, list, models, userDb } = await openTerms();
  // The learner changes text, book, meaning and writing, but not the level. That difference is
  // what the download below is measured against.
  await edit({
    vocabularyId: "plum",
    vocabularyText: "prune",
    category: { categoryName: "Dried" },
    definitions: [{ definitionId: "plum 1", meaning: "mận khô" }],
    writing: { level: 1, lastWrittenAt: daysAgo(0) },
  });
  // The definition has the same id, so the download aims at the very row the learner changed.
  await edit(
    {
      vocabularyId: "plum",
      vocabularyText: "plum",
      level: 5,
      category: { categoryName: "Fruit", createdAt: daysAgo(9), updatedAt: daysAgo(9) },
      definitions: [{ definitionId: "plum 1", meaning: "quả mận", source: "server" }],
      writing: { level: 0, lastWrittenAt: null },
    },
    "remote",
  );
  // What is kept is decided field by field: level 5 comes from the server, while the learner's
  // four changes stay.
  expect(await getTerm("plum")).toMatchObject({
    vocabularyText: "prune",
    level: 5,
    category: { categoryName: "Dried" },
    definitions: [{ meaning: "mận khô" }],
    writing: { level: 1 },
  });
  // The index has to follow the text that was kept. If it took the downloaded one, "plum" would
  // find a term that reads "prune".
  expect([await search("plum"), await search("prune")]).toEqual([[], ["prune"]]);
  expect(await list({ categoryNames: ["Dried"] })).toEqual(["prune"]);
  const { vocabularyLocalDataModel } = models;
  const known = () => vocabularyLocalDataModel.vocabularyTermsExist(userDb, ["plum", "prune", "fig", "date"]);
  expect(await known()).toEqual(["prune"]);
  await add({ vocabularyId: "new", vocabularyText: "fig" });
  // The text "fig" has not been sent yet, so the download may not replace it, nor the bare term by
  // which duplicates are found.
  await edit({ vocabularyId: "new", vocabularyText: "date" }, "remote");
  // Sorted because the order of the answer is not part of what is checked.
  expect((await known()).sort()).toEqual(["fig", "prune"]);
});

test("duplicates are found by the bare text, in one set or all, deleted ones only for bringing them back", async () => {
  const { add, models, userDb } = await openTerms();
  // The methods are taken off the model and called on their own, so they must not depend on it as
  // their this.
  const { vocabularyTermsExist, getVocabularyTermsExistId, vocabularyDefinitionExist } =
    models.vocabularyLocalDataModel;
  // The same word in another set, with an extra field. Its bare text is "run", so it has to count
  // as a duplicate.
  await add({ vocabularyId: "run 2", vocabularyText: "run\n[plural: runs]" }, CHINESE);
  // Two terms are called "run", but the word is given once; the deleted typo is left out.
  expect(await vocabularyTermsExist(userDb, ["run", "typo", "x"])).toEqual(["run"]);
  // Here the ids are wanted, so both terms called "run" are listed, and the deleted typo with
  // them: it can be brought back.
  expect(await getVocabularyTermsExistId(userDb, ["typo", "run"])).toEqual(["run", "run 2", "typo"]);
  expect(await getVocabularyTermsExistId(userDb, ["run"], CHINESE)).toEqual(["run 2"]);
  expect(await vocabularyDefinitionExist(userDb, ["run"], CHINESE)).toEqual([]);
});

test("a learner's changes are announced once they are stored, a word book's change of its own too", async () => {
  const { add, edit, events, vocabularyModel, userDb, models } = await openTerms();
  await add({ vocabularyText: "new" });
  await edit({ vocabularyId: "run", category: { categoryName: "Sport" } });
  await edit({ vocabularyId: "run", level: 3 }, "remote");
  // The id is taken already, so the insert fails and must not be announced.
  await expect(add({ vocabularyId: "run" })).rejects.toThrow("UNIQUE");
  // Four writes, two events: the download and the failed insert leave none.
  expect(events).toEqual(["VOCABULARY_INSERTED_FROM_LOCAL", "VOCABULARY_UPDATED_FROM_LOCAL"]);
  const { vocabularyList } = await models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(userDb, 9);
  expect(vocabularyList).toContainEqual(
    expect.objectContaining({
      vocabularyId: "run",
      category: expect.objectContaining({ categoryName: "Sport" }),
    }),
  );
  // Neither the learner's changes nor a download without a sync time moves this on.
  expect(await vocabularyModel.getLatestSyncTime(userDb)).toEqual(daysAgo(2));
});

test("a bulk change can be taken back from the states before it", async () => {
  const { vocabularyModel, userDb, list } = await openTerms();
  // Deleted terms are included on purpose, so that the states differ from one another and putting
  // them back can go wrong.
  const fruit = { setId: ENGLISH, categoryNames: ["Fruit"], statuses: [ACTIVE, DELETED] };
  // Read before the first bulk change; afterwards the old statuses and sets can no longer be read
  // from the terms.
  const states = await vocabularyModel.getVocabularyStates(userDb, selectTerms(fruit));
  const write = (getChange: (state: (typeof states)[number]) => [VocabularyChange, string]) =>
    userDb.transaction((transaction) =>
      vocabularyModel.updateMultipleVocabulary(transaction, states.map(getChange), "local"),
    );
  // Gives the four terms one status and moves them to the Chinese set, so both have to be
  // restored.
  await write(({ vocabularyId }) => [{ vocabularyId, vocabularyStatus: IGNORED }, CHINESE]);
  expect(await list({ setId: CHINESE, statuses: [IGNORED] })).toEqual(["apple", "pear", "plum", "typo"]);
  await write(({ vocabularyId, vocabularyStatus, setId }) => [{ vocabularyId, vocabularyStatus }, setId]);
  expect(await list(fruit)).toEqual(["apple", "pear", "plum", "typo"]);
  // Only typo is deleted again, which shows that each term got back its own status and not a
  // common one.
  expect(await list({ ...fruit, statuses: [DELETED] })).toEqual(["typo"]);
});

test("a word book is renamed whole, and joins the book that has the name already", async () => {
  const { vocabularyModel, userDb, list, models } = await openTerms();
  // The names are changed in the English set and in the set of markers together, since a word book
  // has terms in one and a marker in the other.
  const rename = (from: string, to: string) =>
    vocabularyModel.updateVocabularyCategory(
      userDb,
      [ENGLISH, CATEGORIES],
      from,
      { categoryName: to, categoryImage: "new.png" },
      `category_${to}`,
    );
  const getMarkers = async () =>
    (await models.categoryModel.getAllLangCategory(userDb, CATEGORIES)).map(
      ({ categoryName, categoryImage, vocabularyStatus }) => [categoryName, categoryImage, vocabularyStatus],
    );
  await rename("Fruit", "Food");
  expect(await list({ categoryNames: ["Food"] })).toEqual(["apple", "pear", "plum"]);
  // Deleted terms are renamed too; otherwise one brought back later would revive the old name.
  expect(await list({ categoryNames: ["Food"], statuses: [DELETED] })).toEqual(["typo"]);
  expect(await getMarkers()).toContainEqual(["Food", "new.png", ACTIVE]);
  await rename("Study", "Food");
  // Three terms from Fruit and two from Study make five.
  expect(await list({ categoryNames: ["Food"] })).toHaveLength(5);
  // Both books had a marker, but after joining just one active marker may carry the name, or the
  // book would be listed twice.
  expect(
    (await getMarkers()).filter(([name, , status]) => name === "Food" && status === ACTIVE),
  ).toHaveLength(1);
  await rename("Food", "Old");
  // Renaming the joined book leaves a single active marker for it, next to the untouched Poems.
  expect((await getMarkers()).filter(([, , status]) => status === ACTIVE)).toEqual([
    ["Poems", expect.any(String), ACTIVE],
    ["Old", "new.png", ACTIVE],
  ]);
  // A marker keeps the id made from its first name. This one still carries the text of its first
  // renaming, although the book has since become Old.
  const marker = await vocabularyModel.getVocabularyById(userDb, `category_Fruit_${CATEGORIES}`);
  expect(marker?.vocabulary.vocabularyText).toBe("category_Food");
});

test("a term is deleted with all that belongs to it, changes that were not yet sent included", async () => {
  const { edit, vocabularyModel, userDb, list, search } = await openTerms();
  const before = await vocabularyModel.countAddedWord(userDb);
  // Leaves unsent changes on the text, a meaning and both skills, so the deletion has those to
  // clear away too.
  await edit({
    vocabularyId: "star",
    vocabularyText: "star",
    definitions: [{ definitionId: "star 1", meaning: "ngôi sao" }],
    writing: { level: 9 },
    speaking: { level: 9 },
  });
  // An unknown id among the others does not make the deletion fail.
  await userDb.transaction((transaction) =>
    vocabularyModel.deleteMultipleVocabulary(transaction, ["star", "nobody's"]),
  );
  expect([await list({ statuses: [STARED] }), await search("star"), await search("sao")]).toEqual([
    [],
    [],
    [],
  ]);
  // One less, not two: the unknown id counts for nothing.
  expect(await vocabularyModel.countAddedWord(userDb)).toBe(before - 1);
  // SQLite lists here the rows whose parent is gone, so an empty answer means that no part was
  // left behind.
  const { rows } = await userDb.executeSql("PRAGMA foreign_key_check");
  expect(rows).toEqual([]);
});
