/** From the row `first` up to, but without, the row `end`. */
export interface RowRange {
  first: number;
  end: number;
}

/** Where the rows of a list lie, of which only some have ever been drawn. */
export class RowHeights {
  private readonly measured = new Map<number, number>();

  constructor(
    private readonly count: number,
    private readonly estimate: number,
  ) {}

  /** Answers whether that moves the rows below it. */
  set(index: number, height: number): boolean {
    // A screen that lies below another has no size.
    if (!height) return false;
    const before = this.get(index);
    this.measured.set(index, height);
    return height !== before;
  }

  has(index: number): boolean {
    return this.measured.has(index);
  }

  getOffset(index: number): number {
    let offset = 0;
    for (let row = 0; row < index; row++) offset += this.get(row);
    return offset;
  }

  /** The rows that reach in between the two offsets. */
  getRange(top: number, bottom: number): RowRange {
    let [first, end, offset] = [0, 0, 0];
    while (end < this.count && offset < bottom) {
      offset += this.get(end++);
      if (offset <= top) first = end;
    }
    return { first, end };
  }

  /** Of a row that was never drawn, the usual height. */
  get(index: number): number {
    return this.measured.get(index) ?? this.estimate;
  }
}
