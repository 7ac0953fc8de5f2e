/*
 * Pairs a type with its payload and puts null where the payload is left out or undefined.
 */
import type { ActionOf } from "./Action";
import type { PayloadArgument, PayloadOf } from "./ActionPayloads";
import type { ActionType } from "./ActionType";

export const createAction = <Type extends ActionType>(
  type: Type,
  ...[payload]: PayloadArgument<Type>
): ActionOf<Type> => ({ type, payload: (payload ?? null) as PayloadOf<Type> });
