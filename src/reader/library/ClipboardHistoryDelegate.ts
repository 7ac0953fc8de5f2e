import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ClipboardHistoryResolver } from "@/validation/settingRecords";
import { changeSetList } from "./changeSetList";

/** A text that was copied and read earlier. */
export type EarlierText = Resolved<ClipboardHistoryResolver>;

const MOST_TEXTS = 15;

/** The texts that the learner copied and read, newest first. They stay on the device. */
export class ClipboardHistoryDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  getAllClipboardHistory(): readonly EarlierText[] {
    return this.setStore.currentSet?.clipboardHisotry ?? [];
  }

  saveAdd(entry: EarlierText): void {
    this.change((texts) => [entry, ...texts].slice(0, MOST_TEXTS));
  }

  clear(): void {
    this.change(() => []);
  }

  private change(change: (texts: readonly EarlierText[]) => readonly EarlierText[]): void {
    changeSetList(this.eventBus, this.setStore, SetExtraDataName.SET_CLIP_BOARD_HISTORY, change);
  }
}
