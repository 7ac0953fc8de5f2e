import { ObservableFavoriteSite } from "./ObservableFavoriteSite";
import type { ObservableNews } from "./ObservableNews";

/** The reader opens an article of the news like a page of a favourite site. */
export const convertnewsToFavoriteSite = (news: ObservableNews): ObservableFavoriteSite =>
  new ObservableFavoriteSite({
    title: news.title,
    image: news.urlToImage,
    alias: "",
    url: news.url,
    content: news.content,
    createdAt: news.publishedAt,
    updatedAt: news.publishedAt,
  });
