import type { Middleware } from "redux";
import type { Action } from "../actions/Action";
import { redact } from "../utils/redact";

/** A development aid: the console of a released app can be read by others. */
export const actionLogger: Middleware = () => (next) => (action) => {
  const { type, payload, requestId } = action as Action;
  console.debug(type, redact(payload), requestId ?? "");
  return next(action);
};
