import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ReaderHistoryResolver } from "@/validation/settingRecords";
import { changeSetList } from "./changeSetList";

/** A page or a text that the learner read. */
export type ReaderHistoryEntry = Resolved<ReaderHistoryResolver>;

/** What the learner read last, in the language that is learned now. */
export class HistoryReaderDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  /** Something that was read before moves to today, and keeps its title. */
  saveAdd(entry: ReaderHistoryEntry): void {
    if (!entry.title) return;
    const isSame = (old: ReaderHistoryEntry) =>
      entry.isClipboard ? old.id === entry.id : !old.isClipboard && old.url === entry.url;
    changeSetList<ReaderHistoryEntry>(
      this.eventBus,
      this.setStore,
      SetExtraDataName.SET_READER_HISTORY,
      (entries) => {
        const found = entries.find(isSame);
        const read = found
          ? { ...found, image: entry.image || found.image, updatedDate: entry.updatedDate }
          : entry;
        return [...entries.filter((old) => !isSame(old)), read];
      },
    );
  }

  /** A deleted text can't be read again. */
  delete(textId: string): void {
    changeSetList<ReaderHistoryEntry>(
      this.eventBus,
      this.setStore,
      SetExtraDataName.SET_READER_HISTORY,
      (entries) => entries.filter(({ id }) => id !== textId),
    );
  }
}
