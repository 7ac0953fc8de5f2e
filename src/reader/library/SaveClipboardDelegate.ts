import { runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { errorConverter } from "@/core/request/ErrorConverter";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import { resolveRows } from "@/core/validator/resolveRows";
import { storage } from "@/platform/storage";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { SavedClipboardResolver } from "@/validation/settingRecords";
import { changeSetList } from "./changeSetList";
import type { SavedText } from "./SavedText";
import { savedTextChanges } from "./savedTextChanges";

type Change = (texts: readonly SavedText[]) => readonly SavedText[];

/** Changes of all screens wait for each other: each starts from the list that the one before has written. */
let lastChange: Promise<unknown> = Promise.resolve();

/** The learner's own texts, whichever language they learn. They stay on the device. */
export class SaveClipboardDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  /** Newest first. */
  getAllSavedClipboard(): Promise<readonly SavedText[]> {
    return this.change((texts) => texts);
  }

  /** A text that is there already keeps its place. */
  saveAdd(text: SavedText, callbacks: Partial<SaveCallbacks> = {}): Promise<void> {
    return this.save(
      (texts) =>
        texts.some(({ id }) => id === text.id)
          ? texts.map((old) => (old.id === text.id ? text : old))
          : [text, ...texts],
      callbacks,
    );
  }

  deleteSavedClipboard(textId: string, callbacks: Partial<SaveCallbacks> = {}): Promise<void> {
    return this.save((texts) => texts.filter(({ id }) => id !== textId), callbacks);
  }

  private async save(change: Change, { onSaving, onSaveSucceeded, onSaveFailed }: Partial<SaveCallbacks>) {
    onSaving?.();
    try {
      await this.change(change);
      runInAction(() => savedTextChanges.set(savedTextChanges.get() + 1));
    } catch (error) {
      onSaveFailed?.({ errorCode: errorConverter.getErrorCode(error), error });
      return;
    }
    onSaveSucceeded?.();
  }

  private change(change: Change): Promise<readonly SavedText[]> {
    const changed = lastChange.then(async () => {
      const key = `${this.userStore.currentUser?.userId}_saved_clip_board`;
      const stored = resolveRows(
        (await KeyValueStorage.getObject(key)) ?? [],
        new SavedClipboardResolver(),
        true,
      );
      for (const { error } of stored.rejected) reportFailure(error, "saved texts");
      // Earlier versions kept them with the set.
      const old = (this.setStore.currentSet?.savedClipboard ?? []).filter(
        (text) => !stored.rows.some(({ id }) => id === text.id),
      );
      const before = [...stored.rows, ...old];
      const after = change(before);
      // The learner must hear of a text that could not be kept.
      if (after !== before || old.length > 0) await storage.setItem(key, JSON.stringify(after));
      if (this.setStore.currentSet?.savedClipboard?.length)
        changeSetList(this.eventBus, this.setStore, SetExtraDataName.SET_SAVED_CLIPBOARD, () => []);
      return after;
    });
    lastChange = changed.catch(() => {});
    return changed;
  }
}
