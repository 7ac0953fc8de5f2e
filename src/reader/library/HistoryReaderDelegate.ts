import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { ReaderHistoryResolver } from "@/validation/settingRecords";
import { changeSetList, type ListScreen } from "./changeSetList";

/** A page or a text that the learner read. */
export type ReaderHistoryEntry = Resolved<ReaderHistoryResolver>;

/** What the learner read last, in the language that is learned now. */
export class HistoryReaderDelegate {
  constructor(private readonly screen: ListScreen) {}

  /** Something that was read before moves to today, and keeps its title. */
  saveAdd(entry: ReaderHistoryEntry): void {
    if (!entry.title) return;
    const isSame = (old: ReaderHistoryEntry) =>
      entry.isClipboard ? old.id === entry.id : !old.isClipboard && old.url === entry.url;
    this.change((entries) => {
      const found = entries.find(isSame);
      const read = found
        ? { ...found, image: entry.image || found.image, updatedDate: entry.updatedDate }
        : entry;
      return [...entries.filter((old) => !isSame(old)), read];
    });
  }

  /** A deleted text can't be read again. */
  delete(textId: string): void {
    this.change((entries) => entries.filter(({ id }) => id !== textId));
  }

  private change(change: (entries: readonly ReaderHistoryEntry[]) => readonly ReaderHistoryEntry[]): void {
    void changeSetList(this.screen, SetExtraDataName.SET_READER_HISTORY, change);
  }
}
