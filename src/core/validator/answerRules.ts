import { z } from "zod";
import { reportFailure } from "../utils/reportFailure";
import { MOST_WRONG_ROWS } from "./AbstractResolver";
import type { Rule } from "./rules";

// Words for the answers of content services, where a fault should cost the learner as little as possible: a field, an
// entry or a row rather than the whole. Their records are `z.looseObject`s, which keep what the rule does not name.

/** A field that the views can do without. A wrong value counts as none. */
export const dispensable = <T extends Rule>(rule: T) => rule.optional().catch(undefined);

/** The good rows. The first wrong one is reported for all; a list with very many is wrong itself. */
function keepGood<T extends Rule>(
  rows: readonly unknown[],
  rule: T,
  place: string,
  context: z.RefinementCtx,
): z.output<T>[] {
  const good: z.output<T>[] = [];
  const failures: z.ZodError[] = [];
  for (const row of rows) {
    const result = rule.safeParse(row);
    if (result.success) good.push(result.data);
    else failures.push(result.error);
    if (failures.length < MOST_WRONG_ROWS) continue;
    context.addIssue(`${place}: very many rows can't be read`);
    break;
  }
  if (failures.length > 0) reportFailure(failures[0], place);
  return good;
}

/** A list within a row. Wrong entries are reported under `place` and left out. */
export const entriesOf = <T extends Rule>(rule: T, place: string) =>
  z.array(z.unknown()).transform((entries, context) => keepGood(entries, rule, place, context));

/** The list that was asked for. Like `entriesOf`, but nothing but wrong rows is a wrong answer, not an empty one. */
export const rowsOf = <T extends Rule>(rule: T, place: string) =>
  z.array(z.unknown()).transform((rows, context) => {
    const good = keepGood(rows, rule, place, context);
    if (rows.length > 0 && good.length === 0) context.addIssue(`${place}: no row can be read`);
    return good;
  });
