import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { isTooLongToSend } from "@/database/models/ExtraDataModel";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { WebBookmarkResolver } from "@/validation/settingRecords";
import { changeSetList } from "./changeSetList";

export type WebBookmark = Resolved<WebBookmarkResolver>;

/** The pages that the learner wants to find again, newest first. */
export class WebBookmarkDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  getAllBookmark(): readonly WebBookmark[] {
    return this.setStore.currentSet?.webBookMark ?? [];
  }

  /** The list has outgrown what the server takes. */
  get staysOnDevice(): boolean {
    return isTooLongToSend(this.getAllBookmark());
  }

  /** A bookmark that is there already keeps its place. */
  saveAdd(bookmark: WebBookmark, callbacks?: Partial<SaveCallbacks>): void {
    this.change(
      (all) =>
        all.some(({ id }) => id === bookmark.id)
          ? all.map((old) => (old.id === bookmark.id ? bookmark : old))
          : [bookmark, ...all],
      callbacks,
    );
  }

  deleteWebBookMark(bookmarkId: string, callbacks?: Partial<SaveCallbacks>): void {
    this.change((all) => all.filter(({ id }) => id !== bookmarkId), callbacks);
  }

  private change(
    change: (all: readonly WebBookmark[]) => readonly WebBookmark[],
    callbacks?: Partial<SaveCallbacks>,
  ): void {
    changeSetList(this.eventBus, this.setStore, SetExtraDataName.SET_WEB_BOOK_MARK, change, callbacks);
  }
}
