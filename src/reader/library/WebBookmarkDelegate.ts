import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { isTooLongToSend } from "@/database/models/ExtraDataModel";
import type { WebBookmarkResolver } from "@/validation/settingRecords";
import { changeSetList, type ListScreen } from "./changeSetList";

export type WebBookmark = Resolved<WebBookmarkResolver>;

/** The pages that the learner wants to find again, newest first. */
export class WebBookmarkDelegate {
  constructor(private readonly screen: ListScreen) {}

  getAllBookmark(): readonly WebBookmark[] {
    return this.screen.rootStore.setStore.currentSet?.webBookMark ?? [];
  }

  /** The list has outgrown what the server takes. */
  get staysOnDevice(): boolean {
    return isTooLongToSend(this.getAllBookmark());
  }

  /** A bookmark that is there already keeps its place. */
  saveAdd(bookmark: WebBookmark): Promise<void> {
    return this.change((all) =>
      all.some(({ id }) => id === bookmark.id)
        ? all.map((old) => (old.id === bookmark.id ? bookmark : old))
        : [bookmark, ...all],
    );
  }

  deleteWebBookMark(bookmarkId: string): Promise<void> {
    return this.change((all) => all.filter(({ id }) => id !== bookmarkId));
  }

  private change(change: (all: readonly WebBookmark[]) => readonly WebBookmark[]): Promise<void> {
    return changeSetList(this.screen, SetExtraDataName.SET_WEB_BOOK_MARK, change);
  }
}
