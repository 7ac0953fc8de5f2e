import type { ActionType } from "../actions/ActionType";
import type { InferableAction } from "../actions/InferableAction";
import { Reducer } from "../store/Reducer";

// A method, because each handler names the payload of its own action.
type Handler = { handle(payload: unknown): void }["handle"];
export type Handlers = Readonly<Partial<Record<ActionType, Handler>>>;

/** A reducer as a table of what each action does to the store. */
export abstract class StoreReducer extends Reducer {
  protected abstract readonly handlers: Handlers;

  override perform({ type, payload }: InferableAction): void {
    this.handlers[type]?.(payload ?? {});
  }
}
