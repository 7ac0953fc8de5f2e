import type { ActionType } from "./ActionType";

export interface Action<Payload = unknown> {
  type: ActionType;
  payload: Payload;
  /** On a request: its own id. On an answer: the id of the request that it answers. */
  requestId?: string;
}
