import type { DocumentEvents, DocumentMark, DocumentTouch } from "../types";
import { type OpenDocument, Sheet } from "./Sheet";
import { watchGestures } from "./watchGestures";

const MOST_ZOOM = 4;
/** On a tablet a page need not fill the width. */
const WIDEST = 900;
const GAP = 8;
/** Pages are drawn anew once the fingers have rested for so many milliseconds. */
const REST = 150;

/** The pages of a document, one below the other, in a frame that scrolls. */
export class PageColumn {
  private readonly element = document.createElement("div");
  private readonly sheets: Sheet[];
  private zoom = 1;
  private width = 0;
  private page = 1;
  /** Where a jump or a new width has led: the page stays the shown one until the learner scrolls. */
  private jumpedTo: number | undefined;
  private marks: HTMLElement[] = [];
  private resting: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly frame: HTMLElement,
    source: OpenDocument,
    private readonly getEvents: () => DocumentEvents,
    private readonly signal: AbortSignal,
  ) {
    this.sheets = Array.from({ length: source.pdf.numPages }, (_, index) => new Sheet(source, index + 1));
    this.element.className = "pdf-column";
    this.element.append(...this.sheets.map(({ element }) => element));
    frame.append(this.element);
    this.fit(0, 0);
    this.draw();
    const resizing = new ResizeObserver(() => this.resize(0, 0));
    resizing.observe(frame);
    frame.addEventListener("scroll", this.onScroll, { signal });
    watchGestures(frame, { touch: this.onTouch, zoom: this.onZoom }, signal);
    signal.addEventListener("abort", () => {
      resizing.disconnect();
      clearTimeout(this.resting);
      for (const sheet of this.sheets) sheet.clear();
      this.element.remove();
    });
  }

  goToPage(page: number): void {
    const sheet = this.sheets[page - 1];
    if (!sheet) return;
    this.frame.scrollTop = sheet.element.offsetTop - GAP;
    this.jumpedTo = this.frame.scrollTop;
    this.page = page;
  }

  setMark(mark: DocumentMark | null): void {
    for (const element of this.marks.splice(0)) element.remove();
    const sheet = mark && this.sheets[mark.page - 1];
    const boxes = (mark && sheet?.text?.getBoxes(mark.start, mark.end)) ?? [];
    if (!sheet || !boxes[0]) return;
    const origin = sheet.element.getBoundingClientRect();
    this.marks = boxes.map(({ left, top, width, height }) => {
      const element = document.createElement("div");
      element.className = "pdf-mark";
      element.style.cssText = `left:${left - origin.left}px;top:${top - origin.top}px;width:${width}px;height:${height}px`;
      return element;
    });
    sheet.element.append(...this.marks);
    const { left, top } = this.frame.getBoundingClientRect();
    this.getEvents().onMarked({
      top: Math.min(...boxes.map((box) => box.top)) - top,
      bottom: Math.max(...boxes.map((box) => box.bottom)) - top,
      center: boxes[0].left + boxes[0].width / 2 - left,
    });
  }

  private readonly onTouch = (kind: DocumentTouch["kind"], x: number, y: number): void => {
    const { number, text } = this.findSheet(
      this.frame.scrollTop + y - this.frame.getBoundingClientRect().top,
    );
    // Of a page that is still being read nobody can tell whether it has a text.
    if (!text && kind !== "release") return;
    this.getEvents().onTouch({
      kind,
      page: number,
      text: text?.text ?? "",
      offset: text?.findOffset(x, y) ?? null,
    });
  };

  private readonly onZoom = (factor: number, x: number, y: number): void => {
    const { left, top } = this.frame.getBoundingClientRect();
    this.zoom = Math.min(Math.max(this.zoom * factor, 1), MOST_ZOOM);
    this.resize(x - left, y - top);
  };

  private readonly onScroll = (): void => {
    const { scrollTop, clientHeight, scrollHeight } = this.frame;
    this.dropMark();
    if (this.resting === undefined) this.draw();
    if (scrollTop === this.jumpedTo) return;
    this.jumpedTo = undefined;
    // The line that counts moves down the frame, so that the first and the last page are both reached.
    const share = scrollTop / Math.max(scrollHeight - clientHeight, 1);
    const { number } = this.findSheet(scrollTop + clientHeight * (scrollTop > 0 ? 0.2 + 0.75 * share : 0));
    if (number === this.page) return;
    this.page = number;
    this.getEvents().onPage(number);
  };

  private resize(x: number, y: number): void {
    if (!this.fit(x, y)) return;
    this.dropMark();
    clearTimeout(this.resting);
    this.resting = setTimeout(() => {
      this.resting = undefined;
      this.draw();
    }, REST);
  }

  /** Gives the pages their width, and keeps what is at a point of the frame there. False when nothing changed. */
  private fit(x: number, y: number): boolean {
    const { frame } = this;
    const width = Math.floor(Math.min(frame.clientWidth, WIDEST) * this.zoom);
    // A screen that lies under another one has no width.
    if (width === this.width || width === 0) return false;
    const { element } = this.findSheet(frame.scrollTop + y);
    const [left, top] = [frame.scrollLeft + x - element.offsetLeft, frame.scrollTop + y - element.offsetTop];
    const growth = width / (this.width || width);
    this.element.style.width = `${width}px`;
    if (this.width > 0) {
      frame.scrollTo(element.offsetLeft + left * growth - x, element.offsetTop + top * growth - y);
      this.jumpedTo = frame.scrollTop;
    }
    this.width = width;
    return true;
  }

  private draw(): void {
    const { scrollTop, clientHeight } = this.frame;
    if (clientHeight === 0) return;
    const first = this.findSheet(scrollTop - clientHeight / 2).number;
    const last = this.findSheet(scrollTop + clientHeight * 2).number;
    for (const sheet of this.sheets) {
      if (sheet.number < first || sheet.number > last) sheet.clear();
      else
        sheet.draw(this.width).catch((failure) => {
          if (!this.signal.aborted) this.getEvents().onError(`Page ${sheet.number}: ${failure}`);
        });
    }
  }

  private dropMark(): void {
    if (this.marks.length === 0) return;
    this.setMark(null);
    this.getEvents().onMarkMoved();
  }

  /** The page at a distance from the top of the column. */
  private findSheet(top: number): Sheet {
    return this.sheets.findLast(({ element }) => element.offsetTop <= top) ?? this.sheets[0]!;
  }
}
