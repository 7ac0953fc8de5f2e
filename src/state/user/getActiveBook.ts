/** The word book that is practised and that takes new words: the chosen one or, where that is gone, the first by name. */
export function getActiveBook<Book extends { categoryName: string }>(
  books: readonly Book[],
  chosenName: string | undefined,
): Book | undefined {
  const byName = (a: Book, b: Book) =>
    a.categoryName.localeCompare(b.categoryName, undefined, { sensitivity: "base" });
  return books.find(({ categoryName }) => categoryName === chosenName) ?? [...books].sort(byName)[0];
}
