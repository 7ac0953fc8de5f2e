import { reportFailure } from "../utils/reportFailure";
import type { AbstractResolver } from "./AbstractResolver";
import { resolveReply } from "./resolveRows";
import type { Rule, Rules } from "./rules";

/** Checks a server's reply. Bad rows of its lists are reported and left out. */
export function receiveReply<R extends Rules | Rule>(
  body: unknown,
  resolver: AbstractResolver<R>,
  place: string,
) {
  const { reply, rejected } = resolveReply(body, resolver);
  for (const { error } of rejected) reportFailure(error, place);
  return reply;
}
