import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { checkUrl } from "../../article/checkUrl";
import { searchInfo } from "../../article/searchInfo";
import type { HistoryReaderDelegate } from "../../library/HistoryReaderDelegate";
import type { WebArticleDelegate } from "../../library/WebArticleDelegate";
import type { WebBookmarkDelegate } from "../../library/WebBookmarkDelegate";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { WebReaderParams } from "../WebReaderParams";
import { webReaderStrings } from "../webReaderStrings";

interface Parts {
  navigatorDelegate: Pick<NavigatorDelegate, "push" | "showLightBox">;
  actionMenuDelegate: Pick<ActionMenuDelegate, "show">;
  webBookmarkDelegate: Pick<WebBookmarkDelegate, "getAllBookmark" | "deleteWebBookMark">;
  webArticleDelegate: Pick<WebArticleDelegate, "getAllArticle" | "deleteWebArticle">;
  historyReaderDelegate: Pick<HistoryReaderDelegate, "saveAdd">;
  open(page: WebReaderParams): void;
}

/** Keeps pages: as bookmarks, and in the history. */
export class PageBookmarkDelegate {
  constructor(
    private readonly model: ObservableReaderSearchScreen,
    private readonly parts: Parts,
  ) {}

  /** How the library has this page. Views that ask follow every change. */
  getCurrentBM() {
    const { url, isShowArticle } = this.model;
    const records = isShowArticle
      ? this.parts.webArticleDelegate.getAllArticle()
      : this.parts.webBookmarkDelegate.getAllBookmark();
    return records.find((record) => checkUrl(record.url, url));
  }

  readonly openBookmarkShortCut = (): void => {
    const currentBM = this.getCurrentBM();
    this.parts.actionMenuDelegate.show({
      testID: "BOOKMARK_MENU",
      theme: this.model.ownTheme,
      title: this.model.title || this.model.url,
      items: [
        {
          testID: "SAVE_BOOKMARK_BTN",
          icon: currentBM ? "edit-2" : "bookmark",
          text: currentBM ? webReaderStrings.renameBookmark : webReaderStrings.addBookmark,
          onPress: () => void this.edit(),
        },
        {
          testID: "MY_BOOKMARKS_BTN",
          icon: "list",
          text: strings.MyBookmarks,
          onPress: this.openMyBookMark,
        },
        ...(currentBM
          ? [
              {
                testID: "REMOVE_BOOKMARK_BTN",
                icon: "trash-2" as const,
                text: webReaderStrings.removeBookmark,
                textColor: "red",
                onPress: this.removeFavourite,
              },
            ]
          : []),
      ],
    });
  };

  readonly openMyBookMark = (): void =>
    this.parts.navigatorDelegate.showLightBox(ScreenName.MY_BOOK_MARK_SCREEN, {
      open: this.parts.open,
      theme: this.model.ownTheme,
    });

  readonly removeFavourite = (): void => {
    const { parts } = this;
    const currentBM = this.getCurrentBM();
    if (!currentBM) return;
    const callbacks = { onSaveSucceeded: () => showToast(webReaderStrings.removed) };
    if (this.model.isShowArticle) parts.webArticleDelegate.deleteWebArticle(currentBM.id, callbacks);
    else parts.webBookmarkDelegate.deleteWebBookMark(currentBM.id, callbacks);
  };

  /** A page without a name would be an empty row. */
  async saveHistoryReader(url: string, title: string, image = ""): Promise<void> {
    const preview = title && image ? {} : await searchInfo(url);
    const now = new Date();
    this.parts.historyReaderDelegate.saveAdd({
      id: random.uuid(),
      isClipboard: false,
      title: title || preview.title,
      image: image || (preview.images?.[0] ?? ""),
      url,
      updatedDate: now,
      createdDate: now,
    });
  }

  private async edit(): Promise<void> {
    const { model } = this;
    const currentBM = this.getCurrentBM();
    const { url, title, isShowArticle, articleView } = model;
    const article = isShowArticle ? articleView : null;
    const image = currentBM?.image || article?.image || (await searchInfo(url)).favicons?.[0] || "";
    this.parts.navigatorDelegate.push(ScreenName.SAVE_WEB_BOOK_MARK_SCREEN, {
      url,
      image,
      title: currentBM?.title || article?.title || title || url,
      content: article?.content,
      isArticle: isShowArticle,
      id: currentBM?.id,
      createdAt: currentBM?.createdAt,
      isEdit: currentBM !== undefined,
    });
  }
}
