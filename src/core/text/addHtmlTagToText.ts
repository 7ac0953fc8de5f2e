// Scripts, styles and comments whole, then any other mark; an unclosed one takes the rest.
const MARKUP = /(<(script|style)\b[\s\S]*?(?:<\/\2\s*>|$)|<!--[\s\S]*?(?:-->|$)|<[^>]*>?)/i;

/** Wraps every word outside the markup in an element that can be tapped. */
export function addHtmlTagToText(html: string, tagName: string): string {
  if (!html || !tagName) return html;
  const wrap = (word: string) =>
    `<${tagName} style="pointer-events: auto; cursor: pointer;">${word}</${tagName}>`;
  const wrapWords = (text: string) => {
    const words = text.split(" ");
    return words
      .map((word, index) => {
        if (!word.trim()) return " ";
        return index === words.length - 1 ? wrap(word) : `${wrap(word)} `;
      })
      .join("");
  };

  let output = "";
  let rest = html;
  while (rest) {
    const markup = MARKUP.exec(rest);
    const text = rest.slice(0, markup?.index);
    output += (text.trim() ? wrapWords(text) : text) + (markup?.[0] ?? "");
    rest = markup ? rest.slice(markup.index + markup[0].length) : "";
  }
  return output;
}
