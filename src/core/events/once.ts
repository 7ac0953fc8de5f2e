import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import type { Subscriber } from "./Subscriber";

/** Calls the handler for the first action of the type, after ending its own subscription. */
export const once =
  <Type extends ActionType>(type: Type, handler: (payload: PayloadOf<Type>) => void): Subscriber =>
  ({ action }, remove) => {
    if (!action.is(type)) return;
    remove();
    handler(action.payload);
  };
