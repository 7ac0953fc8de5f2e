import { baseConstants } from "@/core/config/baseConstants";
import { httpClient } from "@/core/request/httpClient";
import { anyText, record, text } from "@/core/validator/rules";
import { showsForeignPages } from "@/platform/webView";
import type { Article } from "./Article";
import { downloadPage } from "./downloadPage";
import { extractArticle } from "./extractArticle";

const replyRule = record({ title: anyText, content: text, image: anyText });

async function askServer(url: string): Promise<Article | null> {
  const params = { url, saved: false };
  const request = { method: "get", url: `${baseConstants.news_api}/getcontent`, params } as const;
  const { data } = await httpClient.request(request);
  return { ...replyRule.parse(data), url };
}

const readPage = async (url: string) => extractArticle(await downloadPage(url), url);

/** The article of a page; null when it has none, or when the site shows its pages to nobody else. */
export async function fetchArticle(url: string): Promise<Article | null> {
  // A browser lets the app read few other sites; the server knows the articles that the app itself offers.
  for (const source of showsForeignPages ? [readPage] : [askServer, readPage]) {
    const article = await source(url).catch(() => null);
    if (article) return article;
  }
  return null;
}
