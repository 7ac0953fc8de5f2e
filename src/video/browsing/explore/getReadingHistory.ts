import { getEarlierTextId, isEarlierTextId } from "@/state/reading/getEarlierTextId";
import type { ObservableSet } from "@/state/set/ObservableSet";

type Lists = Pick<ObservableSet, "readerHistory" | "clipboardHistory">;
type EarlierText = NonNullable<Lists["clipboardHistory"]>[number];

export type HistoryEntry = NonNullable<Lists["readerHistory"]>[number] & {
  /** Of a text: what its reader is opened with. */
  source?: { savedId: string } | { earlier: EarlierText };
};

/** The pages and texts that the learner read, the last one first. A text that is gone is left out. */
export function getReadingHistory({ readerHistory, clipboardHistory }: Partial<Lists> = {}): HistoryEntry[] {
  return [...(readerHistory ?? [])].reverse().flatMap((entry): HistoryEntry | [] => {
    if (!entry.isClipboard) return entry;
    if (!isEarlierTextId(entry.id)) return { ...entry, source: { savedId: entry.id } };
    const earlier = clipboardHistory?.find((text) => getEarlierTextId(text) === entry.id);
    return earlier?.text ? { ...entry, source: { earlier } } : [];
  });
}
