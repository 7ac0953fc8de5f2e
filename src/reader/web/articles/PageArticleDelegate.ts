import { runInAction } from "mobx";
import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import { showsForeignPages } from "@/platform/web-view";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { Article } from "../../article/Article";
import { checkUrl } from "../../article/checkUrl";
import { downloadPage } from "../../article/downloadPage";
import { extractArticle } from "../../article/extractArticle";
import { getTopicContent } from "../../article/getTopicContent";
import { searchInfo } from "../../article/searchInfo";
import { WebArticleDelegate } from "../../library/WebArticleDelegate";
import { ReadingPlaces } from "../../shared/ReadingPlaces";
import type { PageMessage } from "../bridge/dispatchWebViewMessage";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { PageConnection } from "../PageConnection";
import { webReaderStrings } from "../webReaderStrings";

const readPage = async (url: string) => extractArticle(await downloadPage(url), url);

/** The article of a page; null when it has none, or when the site shows its pages to nobody else. */
async function fetchArticle(url: string): Promise<Article | null> {
  // A browser lets the app read few other sites; the server knows the articles that the app itself offers.
  for (const source of showsForeignPages ? [readPage] : [getTopicContent, readPage]) {
    const article = await source(url).catch(() => null);
    if (article) return article;
  }
  return null;
}

/** Shows the article of a page without all that stands around it, or hands its text to the text reader. */
export class PageArticleDelegate {
  private readonly places: ReadingPlaces;
  private isAskedForText = false;

  constructor(
    private readonly screen: OpenScreen<object, ObservableReaderSearchScreen>,
    private readonly page: PageConnection,
  ) {
    this.places = new ReadingPlaces(screen.rootStore.userStore);
  }

  readonly showArticleView = async (): Promise<void> => {
    const { model } = this;
    if (model.isShowArticle) {
      runInAction(() => {
        model.isShowArticle = false;
        model.opened = { uri: model.url };
      });
    } else if (checkUrl(model.articleView?.url, model.url)) {
      runInAction(() => {
        model.isShowArticle = true;
      });
    } else if (!(await this.textHtml(model.url))) {
      const isOffline = this.screen.rootStore.networkStore.isConnected === false;
      showSnackBar({ text: isOffline ? strings.youOffline : webReaderStrings.noArticle });
    }
  };

  /** Builds the article of a page and shows it; false when the page has none. */
  async textHtml(address: string): Promise<boolean> {
    const { model } = this;
    runInAction(() => {
      model.isBuildingArticle = true;
    });
    const article = await fetchArticle(address);
    const title = article?.title || model.title || (article && (await searchInfo(address)).title) || address;
    runInAction(() => {
      model.isBuildingArticle = false;
    });
    // Who has gone on to another page is not brought back.
    if (!checkUrl(address, model.url)) return true;
    runInAction(() => {
      model.articleView = article && { ...article, title };
      model.isShowArticle = article !== null;
      if (article) model.title = title;
    });
    // Where every page is an article, only those that the learner bookmarks are kept.
    if (article && showsForeignPages) void this.keep({ ...article, title });
    return article !== null;
  }

  readonly openAsText = (): void => {
    this.isAskedForText = true;
    this.page.send({ getTextHTML: true });
  };

  readonly openTextHtml = (page: PageMessage<AdapterConstants.GET_TEXT_HTML>): void => {
    if (!this.isAskedForText) return;
    this.isAskedForText = false;
    const { url, articleView } = this.model;
    const article = checkUrl(articleView?.url, url) ? articleView : null;
    const tidy = (text: string) =>
      text
        .replace(/ +/g, " ")
        .replace(/ ?\n ?/g, "\n")
        .trimStart();
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {
      text: tidy(page.documentText).trimEnd(),
      place: tidy(page.documentText.slice(0, page.place)).length,
      fromWeb: true,
      title: article?.title || page.title,
      imgSrc: article?.image || page.imgSrc,
      url,
    });
  };

  /** An article opens where the learner stopped the last time. */
  async findPlace(): Promise<void> {
    const { isShowArticle, url } = this.model;
    const place = isShowArticle ? await this.places.get(url) : 0;
    if (place > 0 && this.model.url === url) this.page.send({ place });
  }

  keepPlace(place: number): void {
    const { isShowArticle, url } = this.model;
    if (isShowArticle) this.places.set(url, place);
  }

  private get model(): ObservableReaderSearchScreen {
    return this.screen.observableScreen;
  }

  private async keep(article: Article): Promise<void> {
    const now = new Date();
    const webArticleDelegate = new WebArticleDelegate(this.screen);
    const wasTold = webArticleDelegate.staysOnDevice;
    try {
      await webArticleDelegate.saveAdd({ ...article, id: random.uuid(), createdAt: now, updatedAt: now });
    } catch {
      // The learner has not asked for it.
      return;
    }
    if (!wasTold && webArticleDelegate.staysOnDevice) showSnackBar({ text: webReaderStrings.savedHere });
  }
}
