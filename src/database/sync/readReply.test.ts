/*
 * Checks that readReply throws for a reply that lacks its list, its pairs or its noMore, and that
 * it passes on the records of a complete reply unchecked.
 */
import { DownloadSetsResponseResolver, DownloadVocabularyResponseResolver } from "@/validation/answers";
import { readReply } from "./readReply";

const sets = new DownloadSetsResponseResolver();
const terms = new DownloadVocabularyResponseResolver();

test.each([
  [{ setList: [] }, "setList", sets],
  [{ noMore: true }, "setList", sets],
  [{ vocabularyList: [], vocabularySetIdPairs: [] }, "vocabularyList", terms],
  [{ vocabularyList: [], noMore: true }, "vocabularyList", terms],
])("%j does not end a download as complete", (reply, listName, resolver) => {
  expect(() => readReply(reply, listName, resolver)).toThrow();
});

test("a bad record is handed on with the others, to be set aside alone", () => {
  // Neither entry is a usable term, one having just a number as its id, yet both come back.
  const vocabularyList = [{ vocabularyId: 7 }, null];
  const reply = { vocabularyList, vocabularySetIdPairs: [["apple", "fruit"]], noMore: false };
  expect(readReply(reply, "vocabularyList", terms)).toEqual({
    records: vocabularyList,
    ownerIds: new Map([["apple", "fruit"]]),
    noMore: false,
  });
});
