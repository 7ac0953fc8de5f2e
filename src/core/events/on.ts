import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import type { Subscriber } from "./Subscriber";

/** Calls the handler for every action of the type, or of one of the types. */
export function on<Type extends ActionType>(
  types: Type | readonly Type[],
  handler: (payload: PayloadOf<Type>) => void,
): Subscriber {
  const wanted = new Set<ActionType>(typeof types === "string" ? [types] : types);
  return ({ action }) => {
    if (wanted.has(action.type)) handler(action.payload as PayloadOf<Type>);
  };
}
