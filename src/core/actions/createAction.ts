import type { Action } from "./Action";
import type { ActionType } from "./ActionType";

export const createAction = <Payload = null>(
  type: ActionType,
  payload: Payload = null as Payload,
): Action<Payload> => ({ type, payload });
