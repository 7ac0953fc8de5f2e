/*
 * Common ground for lists of web pages, such as bookmarks. A subclass supplies the items, and
 * toEntry turns each record into an entry that opens the reader or the edit screen. Since the
 * records live in sets, load does nothing, and the screen is told of a change whenever a set
 * carrying such pages is edited. How an entry is removed is left to the subclass, which can pass
 * the shared failure callback along.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { Images } from "@/core/theme/Images";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import type { WebArticle } from "../WebArticleDelegate";
import type { WebBookmark } from "../WebBookmarkDelegate";
import type { LibraryEntry, LibraryList } from "./LibraryList";
import { showShelfFailure } from "./showShelfFailure";

/**
 * Names of the extra data that hold pages. An edited set counts only if it carries at least one of
 * them.
 */
const PAGE_LISTS: readonly string[] = [SetExtraDataName.SET_WEB_BOOK_MARK, SetExtraDataName.SET_WEB_ARTICLE];

/** Pages of the web. With its article, one can be read without the page. */
export abstract class WebPageList implements LibraryList {
  /**
   * The screen is read when a deletion fails, not when this object is made.
   */
  protected readonly deleteCallbacks = {
    onSaveFailed: (failure: Failure) => showShelfFailure(this.screen, failure),
  };

  constructor(protected readonly screen: ShelfScreen) {
    screen.eventBus.subscribe(
      on(ActionType.SET__EDIT_SUCCEEDED, ({ set }) => {
        // Edits to other sets, such as changes to their words, pass by without a refresh.
        if (set.extraData.some(({ dataName }) => PAGE_LISTS.includes(dataName)))
          screen.onChanged({ isNew: true });
      }),
    );
  }

  abstract readonly items: readonly LibraryEntry[];

  /** They are there already, with the set. */
  readonly load = (): void => {};

  /** The reader asks for a page. */
  readonly findFirst = (): void => this.screen.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {});

  protected toEntry(record: WebBookmark | WebArticle, remove: LibraryEntry["remove"]): LibraryEntry {
    const { navigatorDelegate } = this.screen;
    const { id, createdAt, image } = record;
    const url = record.url ?? "";
    // The kind is told by the presence of the content key, even if its value is empty. An article
    // with empty content therefore opens as a plain page, yet is still edited as an article.
    const isArticle = "content" in record;
    const content = (isArticle && record.content) || "";
    // A page without a title is named by its address, both in the list and on the screens it
    // opens.
    const page = { title: record.title || url, url, image };
    return {
      key: id,
      title: page.title,
      note: url,
      image: image || Images.CLIP_BOARD,
      fallbackImage: Images.CLIP_BOARD,
      // Only content that isn't empty adds the article fields; otherwise the reader gets the site
      // alone.
      open: () =>
        navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {
          site: page,
          ...(content && { isShowArticle: true, topicContent: { ...page, content } }),
        }),
      edit: {
        text: libraryListStrings.rename,
        // The id and creation time go along so that the edit screen knows which record it was
        // given.
        run: () =>
          navigatorDelegate.push(ScreenName.SAVE_WEB_BOOK_MARK_SCREEN, {
            ...page,
            id,
            createdAt,
            isEdit: true,
            ...(isArticle && { isArticle, content }),
          }),
      },
      remove,
    };
  }
}
