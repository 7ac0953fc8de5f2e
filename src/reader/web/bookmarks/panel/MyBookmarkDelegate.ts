import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { type WebArticle, WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { type WebBookmark, WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";

type Stores = ConstructorParameters<typeof WebBookmarkDelegate>;

/** Everything that was kept from the web, in the language that is learned now. */
export class MyBookmarkDelegate {
  private readonly webBookmarkDelegate: WebBookmarkDelegate;
  private readonly webArticleDelegate: WebArticleDelegate;

  constructor(
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly openPage: ((url: string) => void) | undefined,
    ...stores: Stores
  ) {
    this.webBookmarkDelegate = new WebBookmarkDelegate(...stores);
    this.webArticleDelegate = new WebArticleDelegate(...stores);
  }

  /** Newest first. */
  find(text: string): readonly (WebBookmark | WebArticle)[] {
    const wanted = text.trim().toLowerCase();
    return [...this.webBookmarkDelegate.getAllBookmark(), ...this.webArticleDelegate.getAllArticle()]
      .filter(({ title, url }) => `${title} ${url}`.toLowerCase().includes(wanted))
      .sort((first, second) => second.createdAt.getTime() - first.createdAt.getTime());
  }

  /** The reader that asked goes there itself; from elsewhere a reader opens. */
  open(bookmark: WebBookmark | WebArticle): void {
    const url = bookmark.url ?? "";
    const content = ("content" in bookmark && bookmark.content) || "";
    this.navigatorDelegate.dismissLightBox();
    if (this.openPage && !content) this.openPage(url);
    else {
      const { title, image } = bookmark;
      const topicContent = content ? { title: title ?? "", url, content, image } : undefined;
      const isShowArticle = Boolean(content);
      this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {
        site: bookmark,
        isShowArticle,
        topicContent,
      });
    }
  }

  remove(bookmark: WebBookmark | WebArticle): void {
    if ("content" in bookmark) this.webArticleDelegate.deleteWebArticle(bookmark.id);
    else this.webBookmarkDelegate.deleteWebBookMark(bookmark.id);
  }
}
