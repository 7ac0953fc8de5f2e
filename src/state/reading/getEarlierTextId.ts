const PASTED = "pasted_";

/** A pasted text has no id of its own: the reading history knows it by the second in which it was pasted. */
export const getEarlierTextId = ({ createdDate }: { createdDate: Date }): string =>
  `${PASTED}${Math.floor(new Date(createdDate).getTime() / 1000)}`;

/** The others are those of the library. */
export const isEarlierTextId = (id: string): boolean => id.startsWith(PASTED);
