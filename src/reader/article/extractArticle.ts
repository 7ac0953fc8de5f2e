import { escapeUTF8 } from "entities/escape";
import type { Article } from "./Article";
import { limitDepth } from "./limitDepth";
import { parsePage } from "./parsePage";

/** Where a mark next stands. It reads the text once, however often it is asked. */
function createFinder(text: string, mark: string) {
  let next = -1;
  return (from: number): number => {
    if (next < from) {
      const found = text.indexOf(mark, from);
      next = found < 0 ? Number.POSITIVE_INFINITY : found;
    }
    return next;
  };
}

/**
 * Pages that fill in their texts later leave their templates behind, in curly braces and on one line. In a piece of
 * code the braces are what there is to read.
 */
export function removeTemplates(html: string): string {
  const findLineEnd = createFinder(html, "\n");
  const findBrace = createFinder(html, "}");
  const findBraces = createFinder(html, "}}");
  const kept: string[] = [];
  let depth = 0;
  let place = 0;
  for (const { 0: found, index } of html.matchAll(/<\/?(?:code|pre)\b|\{/gi)) {
    if (index < place) continue;
    if (found !== "{") {
      depth = Math.max(depth + (found.startsWith("</") ? -1 : 1), 0);
      continue;
    }
    if (depth > 0) continue;
    const lineEnd = Math.min(findLineEnd(index), html.length);
    const doubleEnd = html.startsWith("{{", index) ? findBraces(index + 2) + 2 : Number.POSITIVE_INFINITY;
    const end = doubleEnd <= lineEnd ? doubleEnd : findBrace(index) + 1;
    if (end > lineEnd) continue;
    kept.push(html.slice(place, index));
    place = end;
  }
  return kept.join("") + html.slice(place);
}

/** Finds the article of a page; null on pages that have none. */
export async function extractArticle(html: string, url: string): Promise<Article | null> {
  if (!html.trim()) return null;
  const [document, { Readability }] = await Promise.all([
    parsePage(html, url),
    import("@mozilla/readability"),
  ]);
  const image = document.querySelector('meta[property="og:image"]')?.getAttribute("content") ?? "";
  limitDepth(document.documentElement);
  const found = new Readability(document).parse();
  if (!found?.content || !found.textContent?.trim()) return null;
  const { dir, lang } = found;
  const attributes = Object.entries({ dir, lang }).flatMap(([name, value]) =>
    value ? ` ${name}="${escapeUTF8(value)}"` : [],
  );
  const content = `<div${attributes.join("")}>${removeTemplates(found.content)}</div>`;
  return { title: found.title || found.excerpt || "", content, url, image };
}
