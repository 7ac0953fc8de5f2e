import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNews } from "@/state/content/ObservableNews";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { canReadInside } from "./canReadInside";
import { convertNewsToFavoriteSite } from "./convertNewsToFavoriteSite";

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
