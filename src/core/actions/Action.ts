import type { PayloadOf } from "./ActionPayloads";
import type { ActionType } from "./ActionType";

/** Any action, as the store passes it on. `createAction` makes one. */
export interface Action {
  type: ActionType;
  payload: unknown;
  /** On a request: its own id. On an answer: the id of the request that it answers. */
  requestId?: string;
}

export interface ActionOf<Type extends ActionType> extends Action {
  type: Type;
  payload: PayloadOf<Type>;
}
