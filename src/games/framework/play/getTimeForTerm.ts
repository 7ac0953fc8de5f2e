import { config } from "@/core/config/config";

const SECOND = 1000;
/** Terms of more words take longer than any other to write or say. */
const LONG = 26;

/** The time that a question gives for a term that has to be written or said. */
export function getTimeForTerm(
  term: string,
  section: "fillInTheBlank" | "speak",
): { timeMaxPoint: number; timePerQuestion: number } {
  const { length } = term.split(" ");
  if (length > LONG) {
    const unit = SECOND * Math.round(length / 4);
    return { timeMaxPoint: unit, timePerQuestion: 5 * unit };
  }
  const { timeMaxPoint, timePerQuestion } = config[section];
  return { timeMaxPoint, timePerQuestion };
}
