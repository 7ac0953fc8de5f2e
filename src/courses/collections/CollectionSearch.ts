/** What narrows the list of collections. What is empty does not. */
export interface CollectionSearch {
  categories: readonly string[];
  /** Ids of levels. */
  difficulties: readonly number[];
}
