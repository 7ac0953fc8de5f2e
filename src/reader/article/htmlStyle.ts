/*
 * Turns two page colours and a table of fixed rules into one style element, returned as a string.
 * Each entry of the table becomes one line of CSS, and the lines are joined in the order of the
 * table.
 */
import { paint } from "@/ui-framework/styles/paint";

interface PageColors {
  pageClipboardContainer: { backgroundColor: string };
  pageClipBoardText: { color: string };
}

/** The style element of an article's page. It wins over whatever the article brings along. */
export function htmlStyle({ pageClipboardContainer, pageClipBoardText }: PageColors): string {
  // A key is a whole selector, so a comma list shares its declarations. Rows become flex columns
  // and cells blocks, which puts the cells of a table below each other.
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
      "background-color": pageClipboardContainer.backgroundColor,
      color: pageClipBoardText.color,
      "padding-bottom": "40px",
    },
    a: { color: paint.link, "text-decoration": "none" },
    "p, section, div, span, i, b, em, strong": { "font-size": "20px", "line-height": "1.5" },
    img: { "max-width": "98%", height: "auto" },
    tr: { display: "flex", "flex-direction": "column" },
    "td, th": { display: "block", width: "95%" },
    "hr, li": { "max-width": "98%" },
    "ul, ol": { "margin-inline-start": "-25px" },
    ".tabs, .tabs li": { display: "none" },
    ".tabs-content": { padding: "0", "list-style": "none" },
  };
  const css = Object.entries(rules).map(([selector, declarations]) => {
    // Inline styles in an article would outrank these selectors without the mark. The img entry
    // gives: img { max-width: 98% !important; height: auto !important; }
    const lines = Object.entries(declarations).map(([name, value]) => `${name}: ${value} !important;`);
    return `${selector} { ${lines.join(" ")} }`;
  });
  return `<style>${css.join("\n")}</style>`;
}
