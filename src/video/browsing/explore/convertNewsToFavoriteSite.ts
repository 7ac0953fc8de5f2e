import type { ObservableNews } from "@/state/content/ObservableNews";
import { ObservableFavoriteSite } from "./ObservableFavoriteSite";

/** The reader opens an article of the news like a page of a favourite site. */
export const convertNewsToFavoriteSite = (news: ObservableNews): ObservableFavoriteSite =>
  new ObservableFavoriteSite({
    title: news.title,
    image: news.urlToImage,
    alias: "",
    url: news.url,
    content: news.content,
    createdAt: news.publishedAt,
    updatedAt: news.publishedAt,
  });
