import { reportFailure } from "@/core/utils/reportFailure";
import { resolveRows } from "@/core/validator/resolveRows";
import { VideoSearchResolver } from "@/validation/serviceRecords";

const resolver = new VideoSearchResolver();

/** The videos of a search or proposal. A bad one does not cost the learner the others. */
export function receiveHits(body: unknown) {
  const { rows, rejected } = resolveRows(body, resolver, true);
  for (const { error } of rejected) reportFailure(error, "video search");
  return rows;
}
