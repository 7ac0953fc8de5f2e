import type { Action } from "../actions/Action";
import type { PayloadArgument } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";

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
  put<Type extends ActionType>(type: Type, ...[payload]: PayloadArgument<Type>): void {
    if (this.signal.aborted) return;
    this.hasSpoken = true;
    this.dispatch(this.create(type, payload));
  }

  /** Renews the request's time limit, where there is nothing to tell. */
  showLife(): void {
    this.hasSpoken = true;
  }

  /** Returned by the serving function, it takes the place of the `_SUCCEEDED` answer. */
  instead<Type extends ActionType>(type: Type, ...[payload]: PayloadArgument<Type>): OtherAnswer {
    return new OtherAnswer(this.create(type, payload));
  }

  /** For `serve` alone, which has checked the payload's type. */
  create(type: ActionType, payload: unknown): Action {
    return { type, payload: payload ?? null, requestId: this.requestId };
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
