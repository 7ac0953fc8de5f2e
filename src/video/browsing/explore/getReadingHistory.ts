import { getEarlierTextId } from "@/state/reading/getEarlierTextId";
import type { ObservableSet } from "@/state/set/ObservableSet";

type Lists = Pick<ObservableSet, "readerHistory" | "savedClipboard" | "clipboardHisotry">;
type SavedText = NonNullable<Lists["savedClipboard"]>[number];
type EarlierText = NonNullable<Lists["clipboardHisotry"]>[number];

export type HistoryEntry = NonNullable<Lists["readerHistory"]>[number] & {
  /** Of a text: what its reader is opened with. */
  source?: { saved: SavedText } | { earlier: EarlierText };
};

/** The pages and texts that the learner read, the last one first. A text that is gone is left out. */
export function getReadingHistory({
  readerHistory,
  savedClipboard,
  clipboardHisotry,
}: Partial<Lists> = {}): HistoryEntry[] {
  return [...(readerHistory ?? [])].reverse().flatMap((entry): HistoryEntry | [] => {
    if (!entry.isClipboard) return entry;
    const saved = savedClipboard?.find(({ id }) => id === entry.id);
    if (saved) return { ...entry, title: saved.title || entry.title, source: { saved } };
    const earlier = clipboardHisotry?.find((text) => getEarlierTextId(text) === entry.id);
    return earlier?.text ? { ...entry, source: { earlier } } : [];
  });
}
