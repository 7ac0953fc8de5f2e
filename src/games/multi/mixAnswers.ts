import { normalizeText } from "@/core/text/normalizeText";
import { shuffle } from "@/core/utils/shuffle";

const ANSWERS = 4;

/**
 * The right answer among wrong ones. No two of them read alike.
 *
 * @param spare fill up what is missing
 */
export function mixAnswers(right: string, wrong: readonly string[], spare: readonly string[] = []): string[] {
  const answers = new Map([[normalizeText(right), right]]);
  for (const answer of [...shuffle(wrong), ...shuffle(spare)]) {
    const key = normalizeText(answer);
    if (answers.size < ANSWERS && key && !answers.has(key)) answers.set(key, answer);
  }
  return shuffle([...answers.values()]);
}
