/*
 * Runs the search saga against a learner's database through its actions. The helpers of start
 * prepare a search, fetch its pages and add further words, and the tests compare the ids that come
 * back, in order.
 */
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { signInLearner } from "../testing/signInLearner";
import { SearchSaga } from "./SearchSaga";

const { SEARCH__PREPARE_SEARCH, SEARCH__SEARCH } = ActionType;

async function start() {
  const { ask, userDb, models } = await signInLearner((services) => new SearchSaga(services));
  // Sends no payload: the term and the position come from the search that was prepared before.
  const searchNext = async () => {
    const { vocabularyList, noMore } = await ask(SEARCH__SEARCH);
    return { ids: vocabularyList.map(({ vocabularyId }: { vocabularyId: string }) => vocabularyId), noMore };
  };
  const search = async (searchTerm: string, setId = ENGLISH) => {
    await ask(SEARCH__PREPARE_SEARCH, { setId, searchTerm });
    return searchNext();
  };
  const add = (texts: readonly string[], meaning: string) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.insertMultipleVocabulary(
        transaction,
        texts.map((vocabularyText) => {
          // The text doubles as the id, so expected results can be written as plain words.
          const fields = { vocabularyId: vocabularyText, vocabularyText, definitions: [{ meaning }] };
          return [new VocabularyBuilder().build(fields), ENGLISH] as const;
        }),
        "local",
      ),
    );
  return { search, searchNext, add };
}

test("words are found by how they or their meanings begin, those called so first, deleted ones never", async () => {
  const { search, add } = await start();
  // The meaning mentions plums, so it must come after the plum itself. Its bracketed field must
  // not be found by "app" further down.
  await add(["aardvark"], "eats no plums\n[platForm: app]");
  expect(await search(" PLU ")).toEqual({ ids: ["plum", "aardvark"], noMore: true });
  expect(await search("quả l")).toEqual({ ids: ["pear"], noMore: true });
  expect((await search("ca")).ids).toEqual(["cat", "category theory"]);
  expect((await search("typo")).ids).toEqual([]);
  for (const typed of ["app", '"Apple",', "táo: quả"]) expect((await search(typed)).ids).toEqual(["apple"]);
  expect((await search("果", CHINESE)).ids).toEqual(["苹果"]);
  await add(["eat"], "ăn cơm");
  for (const typed of ["Ăn c", "ăn CƠM", "Cơm"]) expect((await search(typed)).ids).toEqual(["eat"]);
});

// Quotes, operators and SQL fragments must neither raise an error nor find anything.
test.each(["", " ", '"', "*", "-", "app* OR", "NOT the", "vocabularyText:apple", "') OR 1=1 --", "NEAR/2"])(
  "typed text is no search language: %p",
  async (typed) => {
    const { search } = await start();
    expect((await search(typed)).ids).toEqual([]);
  },
);

test("a search goes on page by page until nothing is left", async () => {
  const { search, searchNext, add } = await start();
  // Numbers from 100 to 199 have equal length, so sorting by name keeps the order of creation.
  const words = Array.from({ length: 100 }, (_, index) => `zebra ${index + 100}`);
  await add(words, "ngựa vằn");
  expect(await search("zeb")).toEqual({ ids: words.slice(0, 50), noMore: false });
  // This page is full, yet known to be the last.
  expect(await searchNext()).toEqual({ ids: words.slice(50), noMore: true });
});
