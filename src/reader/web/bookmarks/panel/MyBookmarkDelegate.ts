/*
 * Joins the two stores of kept web pages, bookmarks and articles, into one searchable list.
 * Whether a record has a content field tells the kinds apart again when one is opened or removed.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { type WebArticle, WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { type WebBookmark, WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import type { WebReaderParams } from "../../WebReaderParams";

/**
 * Taken from the constructor itself, so the arguments follow any change there. The same ones are
 * handed to both delegates, which therefore have to accept the same list.
 */
type Stores = ConstructorParameters<typeof WebBookmarkDelegate>;

/** Everything that was kept from the web, in the language that is learned now. */
export class MyBookmarkDelegate {
  private readonly webBookmarkDelegate: WebBookmarkDelegate;
  private readonly webArticleDelegate: WebArticleDelegate;

  constructor(
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly openPage: ((page: WebReaderParams) => void) | undefined,
    ...stores: Stores
  ) {
    this.webBookmarkDelegate = new WebBookmarkDelegate(...stores);
    this.webArticleDelegate = new WebArticleDelegate(...stores);
  }

  /** Newest first. */
  find(text: string): readonly (WebBookmark | WebArticle)[] {
    // The search covers title and address and ignores case: " News " becomes "news". An empty box
    // matches every record, since every string includes the empty one.
    const wanted = text.trim().toLowerCase();
    return [...this.webBookmarkDelegate.getAllBookmark(), ...this.webArticleDelegate.getAllArticle()]
      .filter(({ title, url }) => `${title} ${url}`.toLowerCase().includes(wanted))
      .sort((first, second) => second.createdAt.getTime() - first.createdAt.getTime());
  }

  /** The reader that asked goes there itself; from elsewhere a reader opens. */
  open(bookmark: WebBookmark | WebArticle): void {
    const { title, url, image } = bookmark;
    // An article with empty content is treated like a bookmark: it opens as a site, and the page
    // is loaded by its address instead of shown from kept text.
    const content = "content" in bookmark ? bookmark.content : null;
    const page: WebReaderParams = content
      ? { isShowArticle: true, topicContent: { title: title ?? "", url: url ?? "", content, image } }
      : { site: bookmark };
    // The list closes first on both paths, before the open reader changes page or a new one is
    // pushed.
    this.navigatorDelegate.dismissLightBox();
    if (this.openPage) this.openPage(page);
    else this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, page);
  }

  remove(bookmark: WebBookmark | WebArticle): void {
    if ("content" in bookmark) this.webArticleDelegate.deleteWebArticle(bookmark.id);
    else this.webBookmarkDelegate.deleteWebBookMark(bookmark.id);
  }
}
