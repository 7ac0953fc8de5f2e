import { CodedError } from "@/core/utils/CodedError";
import { LIMIT_CHAT_HIT } from "@/state/ai/showRefusal";

/** Reads "5 - 10", the header that tells how many questions were asked and how many are allowed. */
const parseNumQuery = (header: string | null | undefined): (number | string)[] =>
  header
    ? header.split(" - ").map((piece) => {
        const text = piece.trim();
        return text !== "" && !Number.isNaN(Number(text)) ? Math.trunc(Number(text)) : text;
      })
    : [];

/** How many questions the learner has asked today, and may ask; what a header does not tell is left out. */
export interface QueryCount {
  curQuery?: number;
  maxQuery?: number;
}

export function readQueryCount(header: string | null | undefined): QueryCount {
  const [curQuery, maxQuery] = parseNumQuery(header).map((value) =>
    typeof value === "number" ? value : undefined,
  );
  return { curQuery, maxQuery };
}

/** Fails when the learner has no question left. */
export function checkLimit({ curQuery, maxQuery }: QueryCount): void {
  if (curQuery !== undefined && maxQuery !== undefined && maxQuery - curQuery <= 0) {
    throw new CodedError(LIMIT_CHAT_HIT, "Limit chat hit");
  }
}
