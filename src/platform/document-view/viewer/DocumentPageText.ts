import type { PDFPageProxy } from "pdfjs-dist";
import type { TextItem } from "../../documents/pdf";

type PdfLibrary = typeof import("../../documents/pdf");

import { toPageText } from "./toPageText";

/** Print is small, and a finger is not: so many points beside a character still mean it. */
const REACH = 8;
const LETTER = /[\p{L}\p{N}]/u;

interface Span {
  element: HTMLElement;
  start: number;
  end: number;
}

const getDistance = ({ left, right, top, bottom }: DOMRect, x: number, y: number) =>
  Math.hypot(Math.max(left - x, x - right, 0), Math.max(top - y, y - bottom, 0));

function getBox({ element, start }: Span, from: number, to: number): DOMRect {
  const range = document.createRange();
  const text = element.firstChild as Text;
  // Two letters can be drawn as one.
  range.setStart(text, Math.min(from - start, text.length - 1));
  range.setEnd(text, Math.min(to - start, text.length));
  return range.getBoundingClientRect();
}

/** The text of a page, lying invisibly over its picture: for touches, marks and screen readers. */
export class DocumentPageText {
  private constructor(
    readonly element: HTMLElement,
    readonly text: string,
    private readonly spans: readonly Span[],
  ) {}

  static async create(library: PdfLibrary, page: PDFPageProxy): Promise<DocumentPageText> {
    const content = await page.getTextContent();
    const element = document.createElement("div");
    element.className = "pdf-text";
    const viewport = page.getViewport({ scale: 1 });
    const layer = new library.TextLayer({ textContentSource: content, container: element, viewport });
    await layer.render();
    // The library sizes it with `round()`, which older web views lack.
    const { width, height } = page.getViewport({ scale: 1 / page.userUnit, rotation: 0 });
    element.style.width = `calc(var(--total-scale-factor) * ${width}px)`;
    element.style.height = `calc(var(--total-scale-factor) * ${height}px)`;
    const { text, ranges } = toPageText(content.items.filter((item): item is TextItem => "str" in item));
    const spans = layer.textDivs.map((span, index) => ({ element: span, ...ranges[index]! }));
    return new DocumentPageText(
      element,
      text,
      spans.filter((span) => span.element.textContent?.trim()),
    );
  }

  /** The letter or digit at a point of the window. */
  findOffset(x: number, y: number): number | null {
    let [found, nearest]: [number | null, number] = [null, REACH];
    for (const span of this.spans) {
      if (getDistance(span.element.getBoundingClientRect(), x, y) >= nearest) continue;
      for (let offset = span.start; offset < span.end; offset++) {
        if (!LETTER.test(this.text.charAt(offset))) continue;
        const distance = getDistance(getBox(span, offset, offset + 1), x, y);
        if (distance < nearest) [found, nearest] = [offset, distance];
      }
    }
    return found;
  }

  /** Where a piece of the text stands in the window, line by line. */
  getBoxes(start: number, end: number): DOMRect[] {
    return this.spans
      .filter((span) => span.start < end && span.end > start)
      .map((span) => getBox(span, Math.max(start, span.start), Math.min(end, span.end)));
  }
}
