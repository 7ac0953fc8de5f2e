/*
 * Shows the bookmarked web pages as library entries, leaving opening and editing to WebPageList
 * and adding only where the records come from and how one is deleted.
 */
import { computed } from "mobx";
import { strings } from "@/core/strings/strings";
import { WebBookmarkDelegate } from "../WebBookmarkDelegate";
import type { LibraryEntry } from "./LibraryList";
import { WebPageList } from "./WebPageList";

export class BookmarkList extends WebPageList {
  /**
   * The initializer can read the screen because the base constructor has already set it.
   */
  private readonly bookmarks = new WebBookmarkDelegate(
    this.screen.eventBus,
    this.screen.props.rootStore.setStore,
  );

  @computed get items(): readonly LibraryEntry[] {
    return this.bookmarks.getAllBookmark().map((bookmark) =>
      this.toEntry(bookmark, {
        question: strings.Delete_book_mark_confirm,
        run: () => this.bookmarks.deleteWebBookMark(bookmark.id, this.deleteCallbacks),
      }),
    );
  }
}
