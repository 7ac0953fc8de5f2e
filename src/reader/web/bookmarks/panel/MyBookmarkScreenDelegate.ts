import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { type WebArticle, WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { type WebBookmark, WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import type { WebReaderParams } from "../../WebReaderParams";

export interface MyBookmarkParams {
  /** Goes to a page in the reader that is open; without it a reader opens. */
  open?(page: WebReaderParams): void;
}

/** Everything that was kept from the web, in the language that is learned now. */
export class MyBookmarkScreenDelegate {
  private readonly bookmarks: WebBookmarkDelegate;
  private readonly articles: WebArticleDelegate;

  constructor(private readonly screen: OpenScreen<MyBookmarkParams>) {
    this.bookmarks = new WebBookmarkDelegate(screen);
    this.articles = new WebArticleDelegate(screen);
  }

  get staysOnDevice(): boolean {
    return this.articles.staysOnDevice || this.bookmarks.staysOnDevice;
  }

  /** The menu's own buttons would open their screens behind this panel. */
  readonly selectLang = (): void =>
    new SetSelectionMenuDelegate(this.screen).showActiveSetsForSetSelection({
      hideLeftButton: true,
      hideRightButton: true,
    });

  readonly done = (): void => this.screen.navigatorDelegate.dismissLightBox();

  /** Newest first. */
  find(text: string): readonly (WebBookmark | WebArticle)[] {
    const wanted = text.trim().toLowerCase();
    return [...this.bookmarks.getAllBookmark(), ...this.articles.getAllArticle()]
      .filter(({ title, url }) => `${title} ${url}`.toLowerCase().includes(wanted))
      .sort((first, second) => second.createdAt.getTime() - first.createdAt.getTime());
  }

  /** The reader that asked goes there itself; from elsewhere a reader opens. */
  open(bookmark: WebBookmark | WebArticle): void {
    const { title, url, image } = bookmark;
    const content = "content" in bookmark ? bookmark.content : null;
    const page: WebReaderParams = content
      ? { isShowArticle: true, topicContent: { title: title ?? "", url: url ?? "", content, image } }
      : { site: bookmark };
    const { navigatorDelegate, passedProps } = this.screen;
    navigatorDelegate.dismissLightBox();
    if (passedProps.open) passedProps.open(page);
    else navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, page);
  }

  async remove(bookmark: WebBookmark | WebArticle): Promise<void> {
    try {
      if ("content" in bookmark) await this.articles.deleteWebArticle(bookmark.id);
      else await this.bookmarks.deleteWebBookMark(bookmark.id);
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    }
  }
}
