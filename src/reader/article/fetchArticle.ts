import { showsForeignPages } from "@/platform/web-view";
import type { Article } from "./Article";
import { downloadPage } from "./downloadPage";
import { extractArticle } from "./extractArticle";
import { getTopicContent } from "./getTopicContent";

const readPage = async (url: string) => extractArticle(await downloadPage(url), url);

/** The article of a page; null when it has none, or when the site shows its pages to nobody else. */
export async function fetchArticle(url: string): Promise<Article | null> {
  // A browser lets the app read few other sites; the server knows the articles that the app itself offers.
  for (const source of showsForeignPages ? [readPage] : [getTopicContent, readPage]) {
    const article = await source(url).catch(() => null);
    if (article) return article;
  }
  return null;
}
