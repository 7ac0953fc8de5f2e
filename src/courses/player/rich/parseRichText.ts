/*
 * Turns HTML into a flat list of blocks in one pass of the parser. Tag events keep track of the
 * open tags and lists; text events add to the runs of the current paragraph, which ends where a
 * block tag opens or closes or a picture is shown. The last call of `endParagraph` saves text that
 * no tag closed off.
 */
import { Parser } from "htmlparser2";

/** A stretch of text in one style. */
interface TextRun {
  text: string;
  isBold: boolean;
  isItalic: boolean;
  isUnderlined: boolean;
}

export interface Paragraph {
  runs: TextRun[];
  /** The bullet or number of an entry of a list. */
  marker?: string;
  /** How many lists it stands in. */
  depth: number;
}

export type RichBlock = Paragraph | { image: string; label: string };

const MARKUP = /<\/?[a-z][^>]*>/i;
const UNSEEN = /^(script|style|head|template|iframe|object)$/;
const BLOCK = /^(p|div|li|ul|ol|tr|blockquote|h[1-6])$/;
const BOLD = /^(b|strong|th|h[1-6])$/;
const ITALIC = /^(i|em)$/;
const UNDERLINED = /^(u|ins)$/;

/** The paragraphs and pictures of a text that may hold HTML. Nothing of it is ever run. */
export function parseRichText(html: string): RichBlock[] {
  const blocks: RichBlock[] = [];
  const open: string[] = [];
  const lists: { isNumbered: boolean; count: number }[] = [];
  // Without tags, a line break is meant as one.
  const gaps = MARKUP.test(html) ? /[ \t\r\n]+/g : /[ \t]+/g;
  let runs: TextRun[] = [];
  let marker: string | undefined;

  // One open tag at any level is enough, so text in a bold tag within an italic one is both.
  const isIn = (tags: RegExp) => open.some((tag) => tags.test(tag));
  const add = (piece: string) => {
    const last = runs.at(-1);
    // A space at the start of a paragraph or after other white space is dropped, so a line break
    // is not followed by one.
    const text = !last || /\s$/.test(last.text) ? piece.replace(/^ /, "") : piece;
    if (!text || isIn(UNSEEN)) return;
    const style = { isBold: isIn(BOLD), isItalic: isIn(ITALIC), isUnderlined: isIn(UNDERLINED) };
    const isSame =
      last?.isBold === style.isBold &&
      last.isItalic === style.isItalic &&
      last.isUnderlined === style.isUnderlined;
    if (isSame) last.text += text;
    else runs.push({ text, ...style });
  };
  const endParagraph = () => {
    while (runs.at(-1)?.text.trim() === "") runs.pop();
    const last = runs.at(-1);
    // Returns before the marker is cleared: a paragraph tag right inside a list entry must not use
    // up the bullet.
    if (!last) return;
    last.text = last.text.trimEnd();
    blocks.push({ runs, marker, depth: lists.length });
    runs = [];
    marker = undefined;
  };

  new Parser({
    onopentag(tag, { src, alt = "" }) {
      if (BLOCK.test(tag)) endParagraph();
      open.push(tag);
      const list = lists.at(-1);
      if (tag === "br") add("\n");
      else if (tag === "td" || tag === "th") add(" ");
      else if (tag === "ul" || tag === "ol") lists.push({ isNumbered: tag === "ol", count: 0 });
      else if (tag === "li") marker = list?.isNumbered ? `${++list.count}.` : "•";
      else if (tag === "img" && src && !isIn(UNSEEN)) {
        endParagraph();
        blocks.push({ image: src, label: alt });
      }
    },
    ontext: (text) => add(text.replace(gaps, " ")),
    onclosetag(tag) {
      // Has to come before the list is popped, so that its last entry still counts the depth of
      // its own list.
      if (BLOCK.test(tag)) endParagraph();
      if (tag === "ul" || tag === "ol") lists.pop();
      open.pop();
    },
  }).end(html);
  endParagraph();
  return blocks;
}
