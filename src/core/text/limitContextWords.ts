interface ContextLimit {
  firstExamLimit: string[];
  lastExamLimit: string[];
  firstExamRest: string;
  lastExamRest: string;
}

/** Keeps at most `limit` words around a word: half on each side, or more where the other side is short. */
export function limitContextWords(
  wordsBefore: readonly string[],
  wordsAfter: readonly string[],
  limit: number,
): ContextLimit {
  const before = wordsBefore.filter((word) => word.trim());
  const after = wordsAfter.filter((word) => word.trim());
  const half = limit / 2;
  let [countBefore, countAfter] = [Math.ceil(half), Math.floor(half)];
  if (after.length < half) [countBefore, countAfter] = [limit - after.length, after.length];
  else if (before.length < half) [countBefore, countAfter] = [before.length, limit - before.length];

  const cut = Math.max(before.length - countBefore, 0);
  return {
    firstExamLimit: before.slice(cut),
    lastExamLimit: after.slice(0, countAfter),
    firstExamRest: before.slice(0, cut).join(" "),
    lastExamRest: after.slice(countAfter).join(" "),
  };
}
