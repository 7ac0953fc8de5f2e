/** A pasted text has no id of its own: the reading history knows it by the second in which it was pasted. */
export const getEarlierTextId = ({ createdDate }: { createdDate: Date }): string =>
  `pasted_${Math.floor(new Date(createdDate).getTime() / 1000)}`;
