import { runInAction } from "mobx";
import type { TextRange } from "../selection/TextRange";
import type { ObservableTextPages } from "./ObservableTextPages";
import type { PageList } from "./PageList";
import type { TextPage } from "./TextPage";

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
  /** Where the learner reads. Turning the device or changing the size of the text does not move it. */
  private place = 0;

  constructor(private readonly layout: ObservableTextPages) {}

  readonly setMainLayout = (area: ObservableTextPages["area"]): void => {
    const { top, width, height } = this.layout.area;
    if (top === area.top && width === area.width && height === area.height) return;
    runInAction(() => {
      this.layout.area = area;
    });
  };

  readonly setPages = (text: string, pages: readonly TextPage[]): void => {
    const { layout } = this;
    runInAction(() => {
      layout.text = text;
      layout.textPagination = pages;
      layout.page = layout.findPage(this.place);
    });
  };

  /** The next text is read from its beginning. */
  readonly restart = (): void => {
    this.place = 0;
  };

  /** Turning one page is seen, a jump is not. */
  readonly goToPage = (index: number, isJump = false): void => {
    const { layout } = this;
    const page = Math.min(Math.max(index, 0), layout.textPagination.length - 1);
    const animated = !isJump && Math.abs(page - layout.page) === 1;
    this.settle(page);
    this.list?.scrollToOffset({ offset: page * layout.pageExtent, animated });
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
    const { layout } = this;
    layout.scrolled = Math.max(scrolled, 0);
    const page = Math.min(
      Math.max(Math.round(scrolled / layout.pageExtent), 0),
      layout.textPagination.length - 1,
    );
    if (page !== layout.page) this.settle(page);
  };

  getPlace(range: TextRange): WordPlace {
    const { layout } = this;
    // Of words that run over the edge of a turned page, only a part is seen.
    const shown = (!layout.scrollingMode && layout.textPagination[layout.page]) || range;
    const start = Math.max(range.start, shown.start);
    const end = Math.max(Math.min(range.end, shown.end), start + 1);
    const [first, last] = [this.findLine(start), this.findLine(end - 1)];
    if (!first || !last) return { top: 0, bottom: 0, center: 0 };
    const before = layout.measure({ start: first.line.start, end: start });
    const own = layout.measure({ start, end: Math.min(end, first.line.end) });
    return {
      top: first.top,
      bottom: last.top + layout.lineHeight,
      center: layout.columnLeft + before + own / 2,
    };
  }

  /** The line that holds an offset, and its top on the screen. */
  private findLine(offset: number): { line: TextRange; top: number } | undefined {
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

  private settle(page: number): void {
    this.place = this.layout.textPagination[page]?.start ?? 0;
    runInAction(() => {
      this.layout.page = page;
    });
  }
}
