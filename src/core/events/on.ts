import type { ActionType } from "../actions/ActionType";
import type { Subscriber } from "./Subscriber";

/** Calls the handler for every action of the type, or of one of the types. */
export function on<Payload>(
  types: ActionType | readonly ActionType[],
  handler: (payload: Payload) => void,
): Subscriber {
  const wanted = new Set([types].flat());
  return ({ action }) => {
    if (wanted.has(action.type)) handler(action.payload);
  };
}
