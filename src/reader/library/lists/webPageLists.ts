/*
 * Turns the web bookmarks and articles kept with a set into library entries that can be opened,
 * renamed and removed. A delegate supplies the records, each list maps them through the shared
 * `toEntry`, and the entry's actions push a screen or delete the record. Nothing is fetched here,
 * as the records arrive with the set. When an edit of a set touches either kind of page, the shelf
 * screen is told that its content changed.
 */
import { computed } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import { type WebArticle, WebArticleDelegate } from "../WebArticleDelegate";
import { type WebBookmark, WebBookmarkDelegate } from "../WebBookmarkDelegate";
import type { LibraryEntry, LibraryList } from "./LibraryList";

/**
 * Both kinds of list react to both names, so a saved article also makes a bookmark list announce a
 * change.
 */
const PAGE_LISTS: readonly string[] = [SetExtraDataName.SET_WEB_BOOK_MARK, SetExtraDataName.SET_WEB_ARTICLE];

/** Pages of the web. With its article, one can be read without the page. */
abstract class WebPageList implements LibraryList {
  constructor(protected readonly screen: ShelfScreen) {
    // The subscription is made on the screen's own bus in the constructor, so every list that is
    // created adds one.
    screen.eventBus.subscribe(
      on(ActionType.SET__EDIT_SUCCEEDED, ({ set }) => {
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

  protected toEntry(
    record: WebBookmark | WebArticle,
    question: string,
    remove: () => Promise<void>,
  ): LibraryEntry {
    const { navigatorDelegate } = this.screen;
    const { id, createdAt, image } = record;
    const url = record.url ?? "";
    // The test is whether the key exists, not whether it has a value: an article with empty
    // content is still edited as an article.
    const isArticle = "content" in record;
    // A bookmark and an article without text both end up with "", which `open` below treats as
    // nothing to show.
    const content = (isArticle && record.content) || "";
    // A page without a title goes by its address, both in the list and on the screens that receive
    // this object.
    const page = { title: record.title || url, url, image };
    return {
      key: id,
      title: page.title,
      note: url,
      image: image || Images.CLIP_BOARD,
      fallbackImage: Images.CLIP_BOARD,
      // The spread of "" adds no keys, so only a record with content opens as an article; the
      // others open as a plain site.
      open: () =>
        navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {
          site: page,
          ...(content && { isShowArticle: true, topicContent: { ...page, content } }),
        }),
      edit: {
        text: libraryListStrings.rename,
        run: () =>
          navigatorDelegate.push(ScreenName.SAVE_WEB_BOOK_MARK_SCREEN, {
            ...page,
            id,
            createdAt,
            isEdit: true,
            ...(isArticle && { isArticle, content }),
          }),
      },
      remove: {
        question,
        // The promise is not returned, so a failed deletion has to be caught here to reach the
        // learner.
        run: () =>
          void remove().catch((caught) => this.screen.dialogDelegate.showFailedDialog(toFailure(caught))),
      },
    };
  }
}

export class BookmarkList extends WebPageList {
  /**
   * Field initialisers of a subclass run after the base constructor, so `this.screen` is already
   * set here.
   */
  private readonly bookmarks = new WebBookmarkDelegate(this.screen);

  @computed get items(): readonly LibraryEntry[] {
    return this.bookmarks
      .getAllBookmark()
      .map((bookmark) =>
        this.toEntry(bookmark, strings.Delete_book_mark_confirm, () =>
          this.bookmarks.deleteWebBookMark(bookmark.id),
        ),
      );
  }
}

export class ArticleList extends WebPageList {
  private readonly articles = new WebArticleDelegate(this.screen);

  @computed get items(): readonly LibraryEntry[] {
    return this.articles
      .getAllArticle()
      .map((article) =>
        this.toEntry(article, strings.Delete_article_confirm, () =>
          this.articles.deleteWebArticle(article.id),
        ),
      );
  }
}
