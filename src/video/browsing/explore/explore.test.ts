/*
 * Pins down the order of favourite topics and the rebuilding of the reading history, including
 * which entries drop out.
 */
import { getEarlierTextId } from "@/state/reading/getEarlierTextId";
import { sortTopics } from "./ExploreScreenDelegate";
import { getReadingHistory } from "./getReadingHistory";

test("the topic that was chosen last comes first, and the others keep their order", () => {
  const topics = ["c", "a", "d", "b"].map((id) => ({ id }));
  // In the favourites a has index 1, b has 0, and c and d have -1; sorting downwards gives a, b,
  // then c and d as they stood.
  expect(sortTopics(topics, ["b", "a"]).map(({ id }) => id)).toEqual(["a", "b", "c", "d"]);
});

test("the history holds pages, kept and pasted texts, but no text that is gone", () => {
  const time = new Date("2026-03-01T10:00:00.500Z");
  const entry = (id: string, isClipboard: boolean) => ({
    id,
    isClipboard,
    title: id,
    createdDate: time,
    updatedDate: time,
  });
  const pasted = { text: "Pasted.", createdDate: time };
  const history = getReadingHistory({
    readerHistory: [
      entry("page", false),
      entry("kept", true),
      entry("pasted_0", true),
      entry(getEarlierTextId(pasted), true),
    ],
    clipboardHistory: [pasted],
  });
  // Newest first means the input reversed; pasted_0 matches no clipboard text, so three of four
  // entries remain.
  expect(history).toMatchObject([
    { source: { earlier: pasted } },
    { source: { savedId: "kept" } },
    { id: "page" },
  ]);
});
