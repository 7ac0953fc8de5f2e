import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import type { InferableAction } from "../actions/InferableAction";
import { Reducer } from "./Reducer";

export type Handlers = { readonly [Type in ActionType]?: (payload: PayloadOf<Type>) => void };

/** A reducer as a table of what each action does to the store. */
export abstract class StoreReducer extends Reducer {
  protected abstract readonly handlers: Handlers;

  override perform({ type, payload }: InferableAction): void {
    const handler = this.handlers[type] as ((payload: unknown) => void) | undefined;
    handler?.(payload ?? {});
  }
}
