import type { ActionOf } from "./Action";
import type { ActionType } from "./ActionType";

/** The form in which store reducers and subscribers receive an action. Testing its type tells its payload's. */
export class InferableAction {
  constructor(
    readonly type: ActionType,
    readonly payload: unknown,
    readonly requestId?: string,
  ) {}

  is<Type extends ActionType>(type: Type): this is ActionOf<Type> {
    return this.type === type;
  }
}
