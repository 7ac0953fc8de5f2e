import type { RootStores } from "@/core/store/RootStores";

/** Whether any word book has due or new words, in any skill. */
export const checkHasWordToPlay = ({ categories }: RootStores["categoryStore"]): boolean =>
  [...(categories?.values() ?? [])].some(({ spacedRepetitionCounts, writingCounts, speakingCounts }) =>
    [spacedRepetitionCounts, writingCounts, speakingCounts].some(
      (counts) => counts && counts.due + counts.new > 0,
    ),
  );
