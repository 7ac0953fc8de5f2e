import type { Article } from "./Article";

/** Finds the article of a page; null on pages that have none. */
export async function extractArticle(html: string, url: string): Promise<Article | null> {
  if (!html.trim()) return null;
  const [{ parseHTML }, { Readability }] = await Promise.all([
    import("linkedom/cached"),
    import("@mozilla/readability"),
  ]);
  const { document } = parseHTML(html);
  const image = document.querySelector('meta[property="og:image"]')?.getAttribute("content") ?? "";
  const found = new Readability(document as unknown as Document).parse();
  if (!found?.content || !found.textContent?.trim()) return null;
  // Pages that fill in their texts later leave their templates behind.
  const content = found.content.replace(/\{\{.*?\}\}/g, "").replace(/\{.*?\}/g, "");
  return { title: found.title || found.excerpt || "", content, url, image };
}
