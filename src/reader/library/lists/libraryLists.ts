import { computed } from "mobx";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { strings } from "@/core/strings/strings";
import { assertExists } from "@/core/utils/assertExists";
import { libraryListStrings } from "../libraryListStrings";
import { WebArticleDelegate } from "../WebArticleDelegate";
import { WebBookmarkDelegate } from "../WebBookmarkDelegate";
import { AudioBookListDelegate } from "./AudioBookListDelegate";
import type { LibraryEntry, LibraryListClass } from "./LibraryList";
import { PDFListDelegate } from "./PDFListDelegate";
import { PlayListList } from "./PlayListList";
import { SavedTextList } from "./SavedTextList";
import { WebPageList } from "./WebPageList";

class BookmarkList extends WebPageList {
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

class ArticleList extends WebPageList {
  private readonly articles = new WebArticleDelegate(
    this.screen.eventBus,
    this.screen.props.rootStore.setStore,
  );

  @computed get items(): readonly LibraryEntry[] {
    return this.articles.getAllArticle().map((article) =>
      this.toEntry(article, {
        question: strings.Delete_article_confirm,
        run: () => this.articles.deleteWebArticle(article.id, this.deleteCallbacks),
      }),
    );
  }
}

interface LibraryKind {
  getTitle(): string;
  /** Each has a tab of its own when there are several. */
  lists: readonly { getTitle(): string; List: LibraryListClass; testID?: string }[];
}

const one = (getTitle: () => string, List: LibraryListClass, testID?: string): LibraryKind => ({
  getTitle,
  lists: [{ getTitle, List, testID }],
});

/** What the learner keeps, beside word books and clip books. */
const libraryLists: Partial<Record<LibraryItemType, LibraryKind>> = {
  [LibraryItemType.CLIP_BOARD]: one(() => strings.Clipboard, SavedTextList, "CLIP_BOARD_LIST"),
  [LibraryItemType.ARTICLE]: {
    getTitle: () => libraryListStrings.articles,
    lists: [
      { getTitle: () => strings.Saved, List: ArticleList, testID: "ARTICLE_LIST" },
      { getTitle: () => strings.Bookmarked, List: BookmarkList, testID: "BOOK_MARK_LIST" },
    ],
  },
  [LibraryItemType.DOCUMENT]: one(() => libraryListStrings.documents, PDFListDelegate),
  [LibraryItemType.PLAY_LIST]: one(() => strings.Playlist, PlayListList),
  [LibraryItemType.AUDIO_BOOK]: one(() => libraryListStrings.recordings, AudioBookListDelegate),
};

export const getLibraryKind = (type: LibraryItemType): LibraryKind =>
  assertExists(libraryLists[type], `There is no list of ${type}.`);
