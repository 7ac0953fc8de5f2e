import type { TextRange } from "@/core/text/TextRange";

/** What stands small above Japanese or Chinese characters only tells how they are said. */
const UNREAD =
  "script, style, noscript, template, textarea, input, select, svg, iframe, rt, rp, [aria-hidden=true]";

interface Piece {
  node: Text;
  start: number;
}

/** What can be read on a page, as one text with a line for each paragraph. It holds until the page changes. */
export class PageText {
  readonly text: string;
  private readonly pieces: Piece[] = [];
  private readonly blocks = new Map<Element, Element | null>();

  constructor(root: Element) {
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT, (node) =>
      node instanceof Element && node.matches(UNREAD) ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT,
    );
    let text = "";
    let lastBlock: Element | null = null;
    while (walker.nextNode()) {
      const node = walker.currentNode;
      if (node instanceof HTMLBRElement) text += "\n";
      if (!(node instanceof Text) || !node.parentElement) continue;
      const block = this.findBlock(node.parentElement);
      if (!block || (block !== lastBlock && !node.data.trim())) continue;
      if (text && block !== lastBlock) text += "\n";
      lastBlock = block;
      this.pieces.push({ node, start: text.length });
      // Each character keeps its place. Some poems are written like code.
      text += node.data.replace(node.parentElement.closest("pre") ? /[^\S\n]/g : /\s/g, " ");
    }
    this.text = text;
  }

  /** Where a place in the page lies in the text. */
  find(node: Node, offset: number): number | undefined {
    const piece = this.pieces.find((candidate) => candidate.node === node);
    return piece && piece.start + offset;
  }

  toRange({ start, end }: TextRange): Range {
    const range = document.createRange();
    const first = this.pieceAt(start);
    const last = this.pieceAt(end - 1);
    if (first) range.setStart(first.node, Math.min(start - first.start, first.node.length));
    if (last) range.setEnd(last.node, Math.min(end - last.start, last.node.length));
    return range;
  }

  /** Where the first paragraph begins that can be seen. */
  findVisible(): number {
    let start = 0;
    for (const line of this.text.split("\n")) {
      const end = start + line.length;
      if (line.trim() && this.toRange({ start, end }).getBoundingClientRect().bottom > 0) return start;
      start = end + 1;
    }
    return 0;
  }

  private pieceAt(offset: number): Piece | undefined {
    return this.pieces.findLast(({ start }) => start <= offset);
  }

  /** The paragraph that an element belongs to; none when it cannot be seen. */
  private findBlock(element: Element): Element | null {
    const known = this.blocks.get(element);
    if (known !== undefined) return known;
    const { display, visibility } = getComputedStyle(element);
    const parent = element.parentElement;
    const isInline = /^(?:inline|ruby|contents)/.test(display);
    const outer = parent ? this.findBlock(parent) : element;
    const block = display === "none" || visibility === "hidden" || !outer ? null : isInline ? outer : element;
    this.blocks.set(element, block);
    return block;
  }
}
