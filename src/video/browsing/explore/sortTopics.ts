/** The favourites first, the one that was chosen last in front; the others keep their order. */
export const sortTopics = <Topic extends { id: string }>(
  topics: readonly Topic[],
  favorite: readonly string[],
): Topic[] => [...topics].sort((first, second) => favorite.indexOf(second.id) - favorite.indexOf(first.id));
