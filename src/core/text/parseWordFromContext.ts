interface ContextPiece {
  text: string;
  isWord: boolean;
  active?: boolean;
}

/** The context cut around its words, of which the first `activeCount` are active; without one, the words alone. */
export function parseWordFromContext(
  context: string | undefined,
  words: readonly { word: string; startIndex: number }[],
  activeCount: number,
): ContextPiece[] {
  let cut = 0;
  const pieces = words.flatMap(({ word, startIndex }, position): ContextPiece[] => {
    const piece = { text: word, isWord: true, active: position < activeCount };
    if (!context) return [piece, { text: " ", isWord: false }];
    const gap = { text: context.slice(cut, startIndex), isWord: false };
    cut = startIndex + word.length;
    return [gap, piece];
  });
  return [...pieces, { text: context?.slice(cut) ?? "", isWord: false }];
}
