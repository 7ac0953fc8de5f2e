interface Interests {
  /** From 1 to 7. */
  level: number;
  topics: readonly string[];
}

interface Facts extends Interests {
  isDone?: boolean;
}

/**
 * The same list in the order that suits a learner: what they have finished comes last, what is nearest to their level
 * first, and at the same distance the topics that they have chosen. The rest stays as it was.
 */
export function arrange<Item>(
  items: readonly Item[],
  { level, topics }: Interests,
  describe: (item: Item) => Facts,
): Item[] {
  const rank = (item: Item) => {
    const facts = describe(item);
    const isChosen = facts.topics.some((topic) => topics.includes(topic));
    return [Number(facts.isDone ?? false), Math.abs(facts.level - level), Number(!isChosen)];
  };
  return items
    .map((item) => ({ item, rank: rank(item) }))
    .toSorted((a, b) => a.rank.map((value, index) => value - (b.rank[index] ?? 0)).find(Boolean) ?? 0)
    .map(({ item }) => item);
}
