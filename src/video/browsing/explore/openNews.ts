import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { newsLevels } from "@/state/news/newsLevels";
import { observableRecordOf } from "@/state/observableRecordOf";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

class ObservableFavoriteSite extends observableRecordOf<{
  title: string;
  image: string;
  alias: string;
  url: string;
  content?: string;
  createdAt?: Date | string;
  updatedAt?: Date | string;
}>() {}

/** The reader opens an article of the news like a page of a favourite site. */
const convertNewsToFavoriteSite = (news: ObservableNews): ObservableFavoriteSite =>
  new ObservableFavoriteSite({
    title: news.title,
    image: news.urlToImage,
    alias: "",
    url: news.url,
    content: news.content,
    createdAt: news.publishedAt,
    updatedAt: news.publishedAt,
  });

/** Articles that are written for learners come whole; of others only the page is known. */
const canReadInside = ({ cate, content }: ObservableNews): boolean =>
  Boolean(content) && newsLevels.some((level) => cate.includes(level));

/** Opens an article of the news in the reader of web pages. */
export function openNews(navigatorDelegate: Pick<NavigatorDelegate, "push">, news: ObservableNews): void {
  const { _id, publishedAt, title, url, urlToImage, content } = news;
  const isShowArticle = canReadInside(news);
  const article = { id: _id, createdAt: publishedAt, updatedAt: publishedAt, title, url, content };
  navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {
    site: convertNewsToFavoriteSite(news),
    isShowArticle,
    ...(isShowArticle && { topicContent: { ...article, image: urlToImage } }),
  });
}
