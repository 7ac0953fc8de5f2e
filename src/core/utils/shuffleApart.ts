import { shuffle } from "./shuffle";

/**
 * The items in random order, but never in their own, unless there is no other: a puzzle must not lie there solved.
 * @param read what of an item can be seen; items that read the same stand for each other
 */
export function shuffleApart<Item>(items: readonly Item[], read: (item: Item) => unknown = String): Item[] {
  const shuffled = shuffle(items);
  return shuffled.every((item, index) => read(item) === read(items[index]!))
    ? [...shuffled.slice(1), ...shuffled.slice(0, 1)]
    : shuffled;
}
