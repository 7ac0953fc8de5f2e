import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { WebArticle, WebArticleDelegate } from "../../../library/WebArticleDelegate";
import type { WebBookmark, WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import type { WebReaderParams } from "../../WebReaderParams";

interface Parts {
  navigatorDelegate: Pick<NavigatorDelegate, "dismissLightBox" | "push">;
  dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">;
  setSelectionMenuDelegate: Pick<SetSelectionMenuDelegate, "showActiveSetsForSetSelection">;
  webBookmarkDelegate: WebBookmarkDelegate;
  webArticleDelegate: WebArticleDelegate;
  /** That of the reader below, where it has its own. */
  theme?: Theme;
  /** Goes to a page in the reader that is open. */
  openPage?(page: WebReaderParams): void;
}

/** Everything that was kept from the web, in the language that is learned now. */
export class MyBookmarkScreenDelegate {
  constructor(private readonly parts: Parts) {}

  get staysOnDevice(): boolean {
    return this.parts.webArticleDelegate.staysOnDevice || this.parts.webBookmarkDelegate.staysOnDevice;
  }

  /** The menu's own buttons would open their screens behind this panel. */
  readonly selectLang = (): void =>
    this.parts.setSelectionMenuDelegate.showActiveSetsForSetSelection({
      hideLeftButton: true,
      hideRightButton: true,
      theme: this.parts.theme,
    });

  readonly done = (): void => this.parts.navigatorDelegate.dismissLightBox();

  /** Newest first. */
  find(text: string): readonly (WebBookmark | WebArticle)[] {
    const wanted = text.trim().toLowerCase();
    return [
      ...this.parts.webBookmarkDelegate.getAllBookmark(),
      ...this.parts.webArticleDelegate.getAllArticle(),
    ]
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
    this.parts.navigatorDelegate.dismissLightBox();
    if (this.parts.openPage) this.parts.openPage(page);
    else this.parts.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, page);
  }

  remove(bookmark: WebBookmark | WebArticle): void {
    const callbacks: Partial<SaveCallbacks> = {
      onSaveFailed: (failure) => this.parts.dialogDelegate.showSaveFailedDialog(failure),
    };
    if ("content" in bookmark) this.parts.webArticleDelegate.deleteWebArticle(bookmark.id, callbacks);
    else this.parts.webBookmarkDelegate.deleteWebBookMark(bookmark.id, callbacks);
  }
}
