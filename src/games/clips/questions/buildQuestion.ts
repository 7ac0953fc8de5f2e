interface ClipItem {
  /** Its line; turns of several lines have none. */
  transcript?: string;
  /** What is to be said or written, unless that is the whole line. */
  word?: string;
  index?: number;
}

/** The questions of a clip game: the items with their place and with the answer that is expected. */
export const buildQuestion = <Item extends ClipItem>(
  items: readonly Item[],
): (Item & { index: number; answer: string })[] =>
  items.map((item, position) => ({
    ...item,
    index: item.index ?? position,
    answer: item.word ?? item.transcript ?? "",
  }));
