import type { ActionType } from "./ActionType";

/** The form in which store reducers and subscribers receive an action. */
// biome-ignore lint/suspicious/noExplicitAny: the type of a payload follows from the action's type, which the reader tests
export class InferableAction<Payload = any> {
  constructor(
    readonly type: ActionType,
    readonly payload: Payload,
    readonly requestId?: string,
  ) {}

  is(type: ActionType): boolean {
    return this.type === type;
  }
}
