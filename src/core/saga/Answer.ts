import type { Action } from "../actions/Action";
import type { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";

/** What a serving function uses to speak to whoever asked. */
export class Answer {
  private readonly controller = new AbortController();
  private hasSpoken = false;

  constructor(
    private readonly requestId: string,
    private readonly dispatch: (action: Action) => unknown,
  ) {}

  /** Aborted when nobody waits any more: pass it to `createRequest` as the cancellation handle. */
  get signal(): AbortSignal {
    return this.controller.signal;
  }

  /** Sends a notice at once, from generators and callbacks alike. It also renews the request's time limit. */
  put(type: ActionType, payload: unknown = null): void {
    if (this.signal.aborted) return;
    this.hasSpoken = true;
    this.dispatch(this.create(type, payload));
  }

  /** Returned by the serving function, it takes the place of the `_SUCCEEDED` answer. */
  instead(type: ActionType, payload: unknown = null): OtherAnswer {
    return new OtherAnswer(this.create(type, payload));
  }

  create(type: ActionType, payload: unknown): Action {
    return { ...createAction(type, payload), requestId: this.requestId };
  }

  abort(): void {
    this.controller.abort();
  }

  takeSignOfLife(): boolean {
    const { hasSpoken } = this;
    this.hasSpoken = false;
    return hasSpoken;
  }
}

export class OtherAnswer {
  constructor(readonly action: Action) {}
}
