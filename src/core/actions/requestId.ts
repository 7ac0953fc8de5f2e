import type { Action } from "./Action";

let count = 0;

export const withRequestId = (action: Action) => ({
  ...action,
  requestId: `${action.type}#${++count}`,
});

/**
 * True for an answer to somebody else's request of the same type. Answers to requests of other types, and
 * answers without an id, are news that everybody may wait for.
 */
export const isAnswerToAnother = (requestId: string | undefined, ownId: string): boolean =>
  requestId !== undefined && requestId !== ownId && getType(requestId) === getType(ownId);

const getType = (requestId: string) => requestId.slice(0, requestId.lastIndexOf("#"));

/** Requests that a saga has taken and not yet answered: it will, so whoever waits for one goes on waiting. */
export const requestsInHand = new Set<string>();

/** How long a request may wait for a saga to take it. */
export const UNSERVED_LIMIT = 60_000;
