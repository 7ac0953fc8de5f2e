/*
 * Sits in the Redux chain and tells the subscribers in one map about each action that passes. The
 * rest of the chain runs first, so subscribers find the state already updated. A subscriber that
 * throws is reported, and the others are still called.
 */
import type { Middleware } from "redux";
import { random } from "@/platform/random";
import type { Action } from "../actions/Action";
import { InferableAction } from "../actions/InferableAction";
import { reportFailure } from "../utils/reportFailure";
import type { EventRecord, Subscriber } from "./Subscriber";

/** Tells every subscriber of the app about every dispatched action. */
export class EventFacade {
  private currentId = 0;
  private readonly subscribeMap = new Map<number, Subscriber>();

  getMiddleware(): Middleware {
    return () => (next) => (action) => {
      const result = next(action);
      const { type, payload, requestId } = action as Action;
      // Runs within the dispatch: the caller gets its result only after the subscribers have
      // returned.
      this.notifySubscribers({
        eventId: random.uuid(),
        action: new InferableAction(type, payload, requestId),
      });
      return result;
    };
  }

  subscribe(subscriber: Subscriber): () => void {
    const id = this.nextId();
    this.subscribeMap.set(id, subscriber);
    return () => this.unsubscribe(id);
  }

  unsubscribe(id: number): void {
    this.subscribeMap.delete(id);
  }

  /** The map is read live: who is removed meanwhile is not called, who is added meanwhile is. */
  notifySubscribers(record: EventRecord): void {
    for (const [id, subscriber] of this.subscribeMap) {
      try {
        subscriber(record, () => this.unsubscribe(id));
      } catch (failure) {
        reportFailure(failure, `A subscriber of ${record.action.type}`);
      }
    }
  }

  nextId(): number {
    // Ids start at 1 and are not reused, so calling a remover twice cannot end a later
    // subscription.
    return ++this.currentId;
  }
}
