import { diffChars } from "diff";
import { listWrittenForms } from "@/state/terms/writtenAnswers";

const countDifferences = (typed: string, form: string): number =>
  diffChars(typed.trim(), form, { ignoreCase: true })
    .filter(({ added, removed }) => added || removed)
    .reduce((sum, { value }) => sum + value.length, 0);

/** What the learner was about to write, of all that would do for the term: mistakes are told by it. */
export function findNearestForm(typed: string, term: string, languageCode: string): string {
  const [first = term, ...others] = listWrittenForms(term, languageCode);
  return others.reduce(
    (nearest, form) => (countDifferences(typed, form) < countDifferences(typed, nearest) ? form : nearest),
    first,
  );
}
