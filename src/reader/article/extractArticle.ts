import { escapeUTF8 } from "entities/escape";
import type { Article } from "./Article";
import { parsePage } from "./parsePage";
import { removeTemplates } from "./removeTemplates";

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
  const { dir, lang } = found;
  const attributes = Object.entries({ dir, lang }).flatMap(([name, value]) =>
    value ? ` ${name}="${escapeUTF8(value)}"` : [],
  );
  const content = `<div${attributes.join("")}>${removeTemplates(found.content)}</div>`;
  return { title: found.title || found.excerpt || "", content, url, image };
}
