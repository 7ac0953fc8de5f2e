import type { AbstractResolver } from "./AbstractResolver";
import { reportRejected, resolveReply } from "./resolveRows";
import type { Rule, Rules } from "./rules";

/** Checks a server's reply. Bad rows of its lists are reported and left out. */
export function receiveReply<R extends Rules | Rule>(
  body: unknown,
  resolver: AbstractResolver<R>,
  place: string,
) {
  const { reply, rejected } = resolveReply(body, resolver);
  reportRejected(rejected, place);
  return reply;
}
