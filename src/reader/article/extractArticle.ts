import type { Article } from "./Article";
import { parsePage } from "./parsePage";

/** Finds the article of a page; null on pages that have none. */
export async function extractArticle(html: string, url: string): Promise<Article | null> {
  if (!html.trim()) return null;
  const [document, { Readability }] = await Promise.all([
    parsePage(html, url),
    import("@mozilla/readability"),
  ]);
  const image = document.querySelector('meta[property="og:image"]')?.getAttribute("content") ?? "";
  const found = new Readability(document).parse();
  if (!found?.content || !found.textContent?.trim()) return null;
  // Pages that fill in their texts later leave their templates behind.
  const content = found.content.replace(/\{\{.*?\}\}/g, "").replace(/\{.*?\}/g, "");
  return { title: found.title || found.excerpt || "", content, url, image };
}
