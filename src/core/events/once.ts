import type { ActionType } from "../actions/ActionType";
import type { Subscriber } from "./Subscriber";

/** Calls the handler for the first action of the type, after ending its own subscription. */
export const once =
  <Payload>(type: ActionType, handler: (payload: Payload) => void): Subscriber =>
  ({ action }, remove) => {
    if (!action.is(type)) return;
    remove();
    handler(action.payload);
  };
