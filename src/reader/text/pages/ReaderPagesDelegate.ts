import { runInAction } from "mobx";
import type { TextRange } from "@/core/text/TextRange";
import type { ObservableTextPages } from "./ObservableTextPages";
import type { TextLineRange, TextPage } from "./TextPage";

/** The list that shows the pages, as far as it is moved from outside. */
interface PageList {
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
}

/** Where marked words stand on the screen: from the top of their first line to the bottom of their last. */
export interface WordPlace {
  top: number;
  bottom: number;
  center: number;
}

/** Moves through a text, and keeps the place while the text is laid out anew. */
export class ReaderPagesDelegate {
  /** Set by the view while it shows the pages. */
  list: PageList | null = null;
  /** Hears of each page that the learner comes to. */
  onMoved = (): void => {};
  /** Where the learner reads. Only the learner moves it: not a turned device, nor another size of the text. */
  private readAt = 0;
  /** Where the list was brought to show a place, and that place: the line at the top begins before it. */
  private shown = { scrolled: 0, place: 0 };
  /** The list has its new size, and not yet been brought back to the place. */
  private isOutOfPlace = true;

  constructor(private readonly layout: ObservableTextPages) {}

  get place(): number {
    return this.readAt;
  }

  readonly setMainLayout = (area: ObservableTextPages["area"]): void => {
    const { layout } = this;
    const { top, width, height } = layout.area;
    // A screen that lies under another one has no size.
    if (area.width === 0 || area.height === 0) return;
    if (top === area.top && width === area.width && height === area.height) return;
    const { columnWidth, pageExtent } = layout;
    runInAction(() => {
      layout.area = area;
    });
    this.isOutOfPlace ||= columnWidth !== layout.columnWidth || pageExtent !== layout.pageExtent;
  };

  readonly setPages = (text: string, pages: readonly TextPage[]): void => {
    const { layout } = this;
    runInAction(() => {
      layout.text = text;
      layout.textPagination = pages;
      layout.page = layout.findPage(this.readAt);
    });
  };

  /** The next text is read from its beginning, or from a place. */
  readonly restart = (place = 0): void => {
    this.readAt = place;
  };

  /** Goes on where the learner stopped an earlier time. */
  readonly goTo = (place: number): void => {
    this.readAt = place;
    this.showPlace();
  };

  /** Brings the line that is read to the top, or its page into view: the text may have been laid out anew. */
  readonly showPlace = (): void => {
    const { layout } = this;
    const index = layout.findPage(this.readAt);
    const page = layout.textPagination[index];
    if (!page) return;
    const line = layout.scrollingMode ? layout.findLine(page, this.readAt) : 0;
    this.isOutOfPlace = false;
    this.move(index * layout.pageExtent + line * layout.lineHeight, false);
  };

  /** Turning one page is seen, a jump is not. */
  readonly goToPage = (index: number): void => {
    const { layout } = this;
    const page = Math.min(Math.max(index, 0), layout.textPagination.length - 1);
    const animated = Math.abs(page - layout.page) === 1;
    this.readAt = layout.textPagination[page]?.start ?? 0;
    this.move(page * layout.pageExtent, animated);
  };

  /** Scrolls only when the words are out of sight. */
  readonly showOffset = (offset: number): void => {
    const { layout } = this;
    const index = layout.findPage(offset);
    const page = layout.textPagination[index];
    if (!page) return;
    if (!layout.scrollingMode) {
      if (index !== layout.page) this.goToPage(index);
      return;
    }
    const { lineHeight, area, scrolled, top } = layout;
    const line = top + index * layout.pageExtent + layout.findLine(page, offset) * lineHeight;
    if (line >= scrolled && line + 2 * lineHeight <= scrolled + area.height) return;
    this.list?.scrollToOffset({ offset: Math.max(line - 2 * lineHeight, 0), animated: true });
  };

  /** Gets the list's own offset, along its direction. */
  readonly onScroll = (scrolled: number): void => {
    const { layout, shown } = this;
    layout.scrolled = Math.max(scrolled, 0);
    if (this.isOutOfPlace) return;
    this.readAt = Math.abs(scrolled - shown.scrolled) < 2 ? shown.place : this.findTop();
    this.setPage(scrolled);
  };

  getPlace(range: TextRange): WordPlace {
    const { layout } = this;
    // Of words that run over the edge of a turned page, only a part is seen.
    const shown = (!layout.scrollingMode && layout.textPagination[layout.page]) || range;
    const start = Math.max(range.start, shown.start);
    const end = Math.max(Math.min(range.end, shown.end), start + 1);
    const [first, last] = [this.findLine(start), this.findLine(end - 1)];
    if (!first || !last) return { top: 0, bottom: 0, center: 0 };
    const { left, right } = layout.measure(first.line, { start, end });
    return {
      top: first.top,
      bottom: last.top + layout.lineHeight,
      center: layout.columnLeft + (left + right) / 2,
    };
  }

  /** The line that holds an offset, and its top on the screen. */
  private findLine(offset: number): { line: TextLineRange; top: number } | undefined {
    const { layout } = this;
    const index = layout.findPage(offset);
    const page = layout.textPagination[index];
    if (!page) return undefined;
    const number = layout.findLine(page, offset);
    const scrolled = layout.scrollingMode ? layout.scrolled - index * layout.pageExtent : 0;
    return {
      line: page.lines[number] ?? page,
      top: layout.area.top + layout.top + number * layout.lineHeight - scrolled,
    };
  }

  private move(wanted: number, animated: boolean): void {
    const { layout } = this;
    const end = layout.textPagination.length * layout.pageExtent;
    const last = layout.scrollingMode ? end + 2 * layout.top - layout.area.height : end - layout.pageExtent;
    const offset = Math.max(Math.min(wanted, last), 0);
    this.shown = { scrolled: offset, place: this.readAt };
    this.setPage(offset);
    this.list?.scrollToOffset({ offset, animated });
  }

  /** The page that takes most of the screen. */
  private setPage(scrolled: number): void {
    const { layout } = this;
    const last = layout.textPagination.length - 1;
    const page = Math.min(Math.max(Math.round(scrolled / layout.pageExtent), 0), last);
    if (page === layout.page) return;
    runInAction(() => {
      layout.page = page;
    });
    this.onMoved();
  }

  /** Where the line at the top of the screen begins, or the page that is shown. */
  private findTop(): number {
    const { scrolled, scrollingMode, pageExtent, lineHeight, textPagination } = this.layout;
    if (!scrollingMode) return textPagination[Math.round(scrolled / pageExtent)]?.start ?? 0;
    const lines = Math.round(scrolled / lineHeight);
    const perPage = Math.round(pageExtent / lineHeight);
    const page = textPagination[Math.floor(lines / perPage)];
    return page?.lines[lines % perPage]?.start ?? page?.start ?? 0;
  }
}
