import { computed, observable, observableRef } from "mobx";
import type { TextRange } from "@/core/text/TextRange";
import { getPageMargin } from "@/core/theme/measures";
import { FontMetrics } from "./FontMetrics";
import { shapeArabic } from "./shapeArabic";
import type { TextLineRange, TextPage } from "./TextPage";

const RIGHT = "\\u0590-\\u08ff\\ufb1d-\\ufdff\\ufe70-\\ufeff";
const LEFT = `(?![${RIGHT}])[\\p{L}\\p{N}]`;
/** Arabic words in an English line, with what stands between them; English words and numbers in an Arabic line. */
const RIGHT_IN_LEFT = new RegExp(`[${RIGHT}](?:(?!${LEFT}).)*[${RIGHT}]`, "gu");
const LEFT_IN_RIGHT = new RegExp(`${LEFT}[^${RIGHT}]*${LEFT}|[\\u0660-\\u0669\\u06f0-\\u06f9]+`, "gu");

/** The offsets of a line's characters as they stand beside each other, from the margin at which the line begins. */
function orderCharacters(text: string, { start, end, isRightToLeft }: TextLineRange): number[] {
  const order = Array.from({ length: end - start }, (_, index) => start + index);
  const pattern = isRightToLeft ? LEFT_IN_RIGHT : RIGHT_IN_LEFT;
  for (const { 0: words, index } of text.slice(start, end).matchAll(pattern))
    order.splice(index, words.length, ...order.slice(index, index + words.length).reverse());
  return order;
}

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

  /** Between which points of the column a part of a line stands. */
  measure(line: TextLineRange, part: TextRange): { left: number; right: number } {
    let [near, far] = [Number.POSITIVE_INFINITY, 0];
    this.walk(line, (index, from, to) => {
      if (index >= part.start && index < part.end) [near, far] = [Math.min(near, from), to];
      return false;
    });
    if (near > far) near = far;
    return line.isRightToLeft
      ? { left: this.columnWidth - far, right: this.columnWidth - near }
      : { left: near, right: far };
  }

  /** The character at a point of the column; undefined beside the line. */
  findOffset(line: TextLineRange, x: number): number | undefined {
    const distance = line.isRightToLeft ? this.columnWidth - x : x;
    return distance < 0 ? undefined : this.walk(line, (_, __, to) => distance < to);
  }

  /** Goes through a line from the margin at which it begins, and stops where `visit` says so. */
  private walk(
    line: TextLineRange,
    visit: (index: number, from: number, to: number) => boolean,
  ): number | undefined {
    const shaped = shapeArabic(this.text.slice(line.start, line.end));
    let width = 0;
    for (const index of orderCharacters(this.text, line)) {
      const from = width;
      width += this.metrics.getWidth(shaped.charCodeAt(index - line.start)) * this.fontSize;
      if (visit(index, from, width)) return index;
    }
    return undefined;
  }
}
