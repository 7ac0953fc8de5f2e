/*
 * Keeps the open page for later: it offers a menu to add, rename or remove its record, leads to
 * the list of kept pages, and writes visits to the history. The model's isShowArticle decides
 * throughout whether a page counts as an article or as a plain bookmark, and so which of two
 * stores is asked. The open page is matched to its record by address, since the model has no
 * record id to go by. Saving is left to the screen that edit pushes, while removal happens here.
 */
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showToast } from "@/ui-framework/messages/messages";
import { checkUrl } from "../../article/checkUrl";
import { searchInfo } from "../../article/searchInfo";
import { HistoryReaderDelegate } from "../../library/HistoryReaderDelegate";
import { WebArticleDelegate } from "../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../library/WebBookmarkDelegate";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { WebReaderParams } from "../WebReaderParams";
import { webReaderStrings } from "../webReaderStrings";

/** Keeps pages: as bookmarks, and in the history. */
export class PageBookmarkDelegate {
  private readonly bookmarks: WebBookmarkDelegate;
  private readonly articles: WebArticleDelegate;

  constructor(
    private readonly screen: OpenScreen<object, ObservableReaderSearchScreen>,
    /** Goes to a page that was kept. */
    private readonly open: (page: WebReaderParams) => void,
  ) {
    this.bookmarks = new WebBookmarkDelegate(screen);
    this.articles = new WebArticleDelegate(screen);
  }

  /** How the library has this page. Views that ask follow every change. */
  getCurrentBM() {
    // One address may be kept both as an article and as a bookmark. Only the kind on display is
    // searched, so a page saved as a bookmark counts as not kept while its article view is shown.
    // The result is undefined when nothing matches.
    const { url, isShowArticle } = this.model;
    const records = isShowArticle ? this.articles.getAllArticle() : this.bookmarks.getAllBookmark();
    return records.find((record) => checkUrl(record.url, url));
  }

  readonly openBookmarkShortCut = (): void => {
    // This record only settles the labels and whether removal is offered. The edit and remove
    // actions look the record up again when pressed, so they act on what is kept at that moment.
    const currentBM = this.getCurrentBM();
    const { navigatorDelegate } = this.screen;
    navigatorDelegate.showActionMenu({
      testID: "BOOKMARK_MENU",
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
                onPress: () => void this.removeFavourite(),
              },
            ]
          : []),
      ],
    });
  };

  readonly openMyBookMark = (): void =>
    this.screen.navigatorDelegate.showLightBox(ScreenName.MY_BOOK_MARK_SCREEN, { open: this.open });

  readonly removeFavourite = async (): Promise<void> => {
    // The id and the choice of store below both depend on isShowArticle. Both are read before the
    // first await, so the id goes to the store that it came from. A page that is not kept ends
    // here without a message.
    const currentBM = this.getCurrentBM();
    if (!currentBM) return;
    try {
      if (this.model.isShowArticle) await this.articles.deleteWebArticle(currentBM.id);
      else await this.bookmarks.deleteWebBookMark(currentBM.id);
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      // Without this return the message about a removal would follow the failure dialog.
      return;
    }
    showToast(webReaderStrings.removed);
  };

  /** A page without a name would be an empty row. */
  async saveHistoryReader(url: string, title: string, image = ""): Promise<void> {
    // The lookup is skipped only when both values are given. With the title "News" and no image it
    // runs, but "News" still wins below and only the first image of the preview is used; without
    // one the image stays empty.
    const preview = title && image ? {} : await searchInfo(url);
    const now = new Date();
    new HistoryReaderDelegate(this.screen).saveAdd({
      id: random.uuid(),
      isClipboard: false,
      title: title || preview.title,
      image: image || (preview.images?.[0] ?? ""),
      url,
      updatedDate: now,
      createdDate: now,
    });
  }

  private get model(): ObservableReaderSearchScreen {
    return this.screen.observableScreen;
  }

  private async edit(): Promise<void> {
    const { model } = this;
    const currentBM = this.getCurrentBM();
    // These are read before the lookup below can wait, so address, title and article belong to the
    // same page even if the reader moves on meanwhile.
    const { url, title, isShowArticle, articleView } = model;
    const article = isShowArticle ? articleView : null;
    // An empty string counts as no image and passes the choice on: first the kept record, then the
    // article, then the first favicon of the site. The lookup runs only when the first two give
    // nothing.
    const image = currentBM?.image || article?.image || (await searchInfo(url)).favicons?.[0] || "";
    this.screen.navigatorDelegate.push(ScreenName.SAVE_WEB_BOOK_MARK_SCREEN, {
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
