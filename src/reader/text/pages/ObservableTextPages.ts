import { computed, observable, observableRef } from "mobx";
import { getPageMargin } from "@/core/theme/measures";
import type { TextRange } from "../selection/TextRange";
import { FontMetrics } from "./FontMetrics";
import type { TextPage } from "./TextPage";

/** The widest column that is still easy to read, in letters of average width. */
const COLUMN = 36;
const LINE = 1.6;
/** Above the first line. */
const TOP = 12;

/** All readers have the same font, which is measured once. */
const metrics = new FontMetrics();

/** A text as it was laid out on the screen, and the place where it is read. */
export class ObservableTextPages {
  /** What the pages were cut from: until a changed text is laid out, the one before it stays on the screen. */
  @observableRef accessor text = "";
  @observableRef accessor textPagination: readonly TextPage[] = [];
  /** The page that is shown, from 0. */
  @observable accessor page = 0;
  /** The text runs on below, in place of pages that are turned. */
  @observable accessor scrollingMode = true;
  /** In points, with what the learner's device adds to all texts. */
  @observable accessor fontSize = 18;
  /** The area in which the text is read, in points of the screen. */
  @observableRef accessor area = { top: 0, width: 0, height: 0 };
  /** How far the list was scrolled in its direction. */
  scrolled = 0;
  readonly metrics = metrics;

  get lineHeight(): number {
    return Math.round(this.fontSize * LINE);
  }

  @computed get columnWidth(): number {
    return Math.min(this.area.width - 2 * getPageMargin(this.area.width), this.fontSize * COLUMN);
  }

  get columnLeft(): number {
    return (this.area.width - this.columnWidth) / 2;
  }

  @computed get linesPerPage(): number {
    return Math.max(Math.floor((this.area.height - TOP) / this.lineHeight), 1);
  }

  /** Of one page in the list, along the direction in which it moves. */
  get pageExtent(): number {
    return this.scrollingMode ? this.linesPerPage * this.lineHeight : this.area.width;
  }

  /** Above the first line of the text, or of every page that is turned. */
  get top(): number {
    return TOP;
  }

  /** The page that holds an offset of the text. */
  findPage(offset: number): number {
    let [low, high] = [0, this.textPagination.length - 1];
    while (low < high) {
      const middle = Math.ceil((low + high) / 2);
      if ((this.textPagination[middle]?.start ?? 0) <= offset) low = middle;
      else high = middle - 1;
    }
    return Math.max(low, 0);
  }

  findLine({ lines }: TextPage, offset: number): number {
    return Math.max(
      lines.findLastIndex(({ start }) => start <= offset),
      0,
    );
  }

  /** How far a character stands from the left edge of its line. */
  measure({ start, end }: TextRange): number {
    let width = 0;
    for (let index = start; index < end; index++) width += this.metrics.getWidth(this.text.charCodeAt(index));
    return width * this.fontSize;
  }

  /** The character at a distance from the left edge of its line; undefined beside the line. */
  findOffset({ start, end }: TextRange, distance: number): number | undefined {
    if (distance < 0) return undefined;
    let width = 0;
    for (let index = start; index < end; index++) {
      width += this.metrics.getWidth(this.text.charCodeAt(index)) * this.fontSize;
      if (distance < width) return index;
    }
    return undefined;
  }
}
