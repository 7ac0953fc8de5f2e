interface MarkColors {
  spoken: string;
  spokenText: string;
  word: string;
  wordText: string;
}

const normal: MarkColors = { spoken: "#F3F49B", spokenText: "#333333", word: "#C3DDED", wordText: "#333333" };
const dark: MarkColors = { spoken: "#C5B566", spokenText: "#333333", word: "#7F95A6", wordText: "#1F1F1F" };

let sheet: CSSStyleSheet | undefined;

/** Pages that say so are dark, whatever they are told. */
export function colorMarks(isDark: boolean): void {
  const colors = isDark || document.documentElement.className.includes("theme-dark") ? dark : normal;
  if (!sheet) {
    sheet = new CSSStyleSheet();
    document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet];
  }
  sheet.replaceSync(`
    ::highlight(nr-word-highlight) { background-color: ${colors.spoken}; color: ${colors.spokenText} }
    ::highlight(tovi-dict-select) { background-color: ${colors.word}; color: ${colors.wordText} }`);
}

/**
 * Marks a place without touching the page's elements, which belong to its own scripts. Old browsers cannot do that;
 * there the card alone shows what was looked up.
 */
export function mark(name: "tovi-dict-select" | "nr-word-highlight", range?: Range): void {
  if (!("highlights" in CSS)) return;
  if (range) CSS.highlights.set(name, new Highlight(range));
  else CSS.highlights.delete(name);
}
