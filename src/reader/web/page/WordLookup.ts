import { getContext } from "@/core/text/getContext";
import type { TextRange } from "@/core/text/TextRange";
import { findNextWord, findPreviousWord, findWordAt } from "../../text/selection/findWords";
import { mark } from "./marks";
import { PageText } from "./PageText";
import { postToApp } from "./postToApp";
import { showRange } from "./showRange";

/** A finger is not exact. */
const REACH = 4;

function getCaret(x: number, y: number): { node: Node; offset: number } | undefined {
  const position = document.caretPositionFromPoint?.(x, y);
  if (position) return { node: position.offsetNode, offset: position.offset };
  const range = document.caretRangeFromPoint?.(x, y);
  return range ? { node: range.startContainer, offset: range.startOffset } : undefined;
}

const isAt = (range: Range, x: number, y: number): boolean =>
  [...range.getClientRects()].some(
    ({ left, right, top, bottom }) =>
      x >= left - REACH && x <= right + REACH && y >= top - REACH && y <= bottom + REACH,
  );

/** Undefined where it begins outside of the text. */
function findRange(page: PageText, range: Range): TextRange | undefined {
  const start = page.find(range.startContainer, range.startOffset);
  const end = page.find(range.endContainer, range.endOffset);
  // A paragraph that is selected as a whole ends where the next one begins.
  return start === undefined ? undefined : { start, end: end ?? start + range.toString().trimEnd().length };
}

/** Marks words of the page, and has the app look them up. */
export class WordLookup {
  /** Stays where it is when the page changes around it. */
  private selected: Range | undefined;

  get range(): Range | undefined {
    return this.selected;
  }

  /** Looks up the touched word. A touch beside the words closes the card; one on the marked word changes nothing. */
  tap(x: number, y: number): void {
    if (this.selected && isAt(this.selected, x, y)) return;
    const page = new PageText(document.body);
    const caret = getCaret(x, y);
    const offset = caret && page.find(caret.node, caret.offset);
    const language = document.documentElement.lang;
    // In the second half of a letter the caret stands behind it.
    const words =
      offset === undefined ? [] : [offset, offset - 1].map((at) => findWordAt(page.text, at, language));
    const word = words.find((found) => found && isAt(page.toRange(found), x, y));
    if (word) this.lookUp(page, word);
    else this.close();
  }

  /** Looks up what the learner selected by hand. */
  select(range: Range): void {
    const page = new PageText(document.body);
    const place = findRange(page, range);
    const content = (place ? page.text.slice(place.start, place.end) : range.toString()).trim();
    if (!/[\p{L}\p{N}]/u.test(content)) return;
    this.selected = range.cloneRange();
    mark("tovi-dict-select");
    const context = place ? getContext(page.text, place) : content;
    this.post(range, content, context, true);
  }

  step(isForward: boolean): void {
    const { page, place } = this.locate();
    const find = isForward ? findNextWord : findPreviousWord;
    const word = find(page.text, isForward ? place.end : place.start, document.documentElement.lang);
    if (word) this.lookUp(page, word);
  }

  /** Takes one more word into the selection, or leaves the last one out. From a single word it steps back. */
  resize(isForward: boolean): void {
    const { page, place } = this.locate();
    const language = document.documentElement.lang;
    const last = findPreviousWord(page.text, place.end, language);
    const word = isForward
      ? findNextWord(page.text, place.end, language)
      : last && findPreviousWord(page.text, last.start, language);
    if (word && word.end > place.start) this.lookUp(page, { start: place.start, end: word.end });
    else if (!isForward) this.step(false);
  }

  clear(): void {
    this.selected = undefined;
    mark("tovi-dict-select");
  }

  private close(): void {
    if (this.selected)
      postToApp("GET_POSITION", { x: 0, y: 0, width: 0, height: 0, content: "", context: "" });
    this.clear();
  }

  private locate(): { page: PageText; place: TextRange } {
    const page = new PageText(document.body);
    const place = this.selected && findRange(page, this.selected);
    return { page, place: place ?? { start: 0, end: 0 } };
  }

  private lookUp(page: PageText, place: TextRange): void {
    const range = page.toRange(place);
    this.selected = range;
    mark("tovi-dict-select", range);
    showRange(range);
    this.post(range, page.text.slice(place.start, place.end), getContext(page.text, place));
  }

  private post(range: Range, content: string, context: string, lookUp?: boolean): void {
    const { x, y, width, height } = range.getBoundingClientRect();
    const text = content.replace(/\s+/g, " ");
    postToApp("GET_POSITION", { x, y, width, height, content: text, context, lookUp });
  }
}
