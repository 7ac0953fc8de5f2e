/*
 * Builds the complete HTML document in which an article is shown. The content is cleaned first,
 * and the result decides whether a heading and a picture are added. Two style sheets follow in a
 * fixed order, and a policy in the head limits what the document may load and run. The title,
 * addresses and language are escaped on their way into the markup.
 */
import { escapeUTF8 } from "entities/escape";
import { columnWidths } from "@/core/theme/measures";
import { random } from "@/platform/random";
import type { Palette } from "@/ui-framework/styles/getPalette";
import type { Article } from "./Article";
import { cleanArticle } from "./cleanArticle";

/** The style element of an article's page. It wins over whatever the article brings along. */
function htmlStyle({ sheet, text, accentText }: Palette): string {
  const rules: Record<string, Record<string, string>> = {
    // The reader measures the page's height with it.
    "#height-calculator": {
      position: "absolute",
      top: "0",
      left: "0",
      right: "0",
      margin: "0",
      padding: "0",
    },
    body: {
      "background-color": sheet,
      color: text,
      "padding-bottom": "40px",
    },
    a: { color: accentText, "text-decoration": "none" },
    "p, section, div, span, i, b, em, strong": { "font-size": "20px", "line-height": "1.5" },
    img: { "max-width": "98%", height: "auto" },
    tr: { display: "flex", "flex-direction": "column" },
    "td, th": { display: "block", width: "95%" },
    "hr, li": { "max-width": "98%" },
    "ul, ol": { "margin-inline-start": "-25px" },
    ".tabs, .tabs li": { display: "none" },
    ".tabs-content": { padding: "0", "list-style": "none" },
  };
  // Every declaration is marked important, so the entry for `tr` becomes "tr { display: flex
  // !important; flex-direction: column !important; }".
  const css = Object.entries(rules).map(([selector, declarations]) => {
    const lines = Object.entries(declarations).map(([name, value]) => `${name}: ${value} !important;`);
    return `${selector} { ${lines.join(" ")} }`;
  });
  return `<style>${css.join("\n")}</style>`;
}

/**
 * This has to come after `htmlStyle`. Both give a `span` inside an `h1` an important font size
 * with equal specificity, so the later one wins: the span inherits 28px instead of falling back to
 * 20px. Where only `htmlStyle` is important, it wins despite the order: the body's bottom padding
 * is 40px, not 8px.
 */
const LOOK = `<style>
  body { max-width: ${columnWidths.reading}px; margin: 0 auto; padding: 8px 20px; font-family: system-ui, sans-serif; overflow-wrap: break-word }
  h1, h2, h3 { line-height: 1.3 }
  h1 { font-size: 28px }
  h2 { font-size: 24px }
  h3 { font-size: 22px }
  h4, h5, h6 { font-size: 20px }
  h1 *, h2 *, h3 * { font-size: inherit !important; line-height: inherit !important }
  article { font-size: 20px; line-height: 1.5 }
  figcaption { font-size: 16px }
  table, thead, tbody, tfoot { display: block }
  img { border-radius: 8px }
  video { max-width: 100%; height: auto }
  pre { overflow-x: auto }
</style>`;

/**
 * The page of an article. Only the given script runs in it, whatever the article brings along.
 * @param secret with which the script signs its messages
 */
export function getArticleContent(
  article: Article,
  script: string,
  secret: string,
  colors: Palette,
  language = "",
): string {
  const { title, url, image } = article;
  // Also what was stored: it may come from another device.
  const content = cleanArticle(article.content);
  // Made anew for each document, so nothing in an article can have known it beforehand. The policy
  // and the script element must carry the same value, or the script won't run.
  const nonce = random.uuid();
  // All that isn't listed is refused, such as frames, fonts and connections. Inline styles must be
  // allowed, because both style sheets are written into the document.
  const policy = `default-src 'none'; img-src http: https: data:; media-src http: https:; style-src 'unsafe-inline'; form-action 'none'; script-src 'nonce-${nonce}'`;
  // Looks at the cleaned content, so only a heading that will really be shown keeps the title from
  // being added. The same goes for the picture below.
  const heading = /<h1[\s>]/i.test(content) ? "" : `<h1>${escapeUTF8(title)}</h1>`;
  const picture = image && !/<img\b/i.test(content) ? `<img src="${escapeUTF8(image)}" alt="">` : "";
  // The policy stands ahead of the styles and the article because it governs only what comes after
  // it. The base address lets the article's relative links and pictures resolve against the page
  // it came from.
  return `<!doctype html>
<html lang="${escapeUTF8(language)}"><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base href="${escapeUTF8(url)}"><title>${escapeUTF8(title)}</title>${htmlStyle(colors)}${LOOK}</head>
<body><article dir="auto">${heading}${picture}${content}</article><script nonce="${nonce}" data-tovi-secret="${secret}">${script}</script></body></html>`;
}
