import { random } from "@/platform/random";
import type { Action } from "../actions/Action";
import { getAnswerType } from "../actions/getAnswerType";
import { InferableAction } from "../actions/InferableAction";
import { isAnswerToAnother, requestsInHand, UNSERVED_LIMIT, withRequestId } from "../actions/requestId";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import type { EventFacade } from "./EventFacade";
import type { Subscriber } from "./Subscriber";

export interface ActionDispatcher {
  dispatch(action: Action): unknown;
}

/** One screen's handle on the action store; its subscriptions end with the screen. */
export class EventBus {
  private readonly disposers = new Set<() => void>();

  constructor(
    private readonly store: ActionDispatcher,
    private readonly eventFacade: EventFacade,
  ) {}

  publish(action: Action): void {
    this.store.dispatch(withRequestId(action));
  }

  pubOnly(action: Action): void {
    this.publish(action);
  }

  subscribe(subscriber: Subscriber): () => void {
    return this.add(subscriber);
  }

  /**
   * Publishes a request and gives the subscriber the answers to it, not those to other requests of its type.
   * A request that no saga takes within a minute is answered as failed, so that no dialog waits for ever.
   */
  pubsub(action: Action, subscriber: Subscriber): () => void {
    const request = withRequestId(action);
    const [succeeded, failed] = [
      getAnswerType(request.type, "SUCCEEDED"),
      getAnswerType(request.type, "FAILED"),
    ];
    const giveUp = () => {
      if (requestsInHand.has(request.requestId)) {
        timer = startTimer(giveUp);
      } else if (failed) {
        const error = new CodedError(ErrorCode.GENERAL__TIMED_OUT, `${request.type} was not answered.`);
        const answer = new InferableAction(failed, { errorCode: error.errorCode, error }, request.requestId);
        subscriber({ eventId: random.uuid(), action: answer }, remove);
      }
    };
    let timer = startTimer(giveUp);
    const remove = this.add(
      (record, removeSelf) => {
        const { type, requestId } = record.action;
        if (isAnswerToAnother(requestId, request.requestId)) return;
        const isOwnAnswer = requestId === request.requestId && type !== request.type;
        if (isOwnAnswer || type === succeeded || type === failed) clearTimeout(timer);
        subscriber(record, removeSelf);
      },
      () => clearTimeout(timer),
    );
    this.store.dispatch(request);
    return remove;
  }

  unsubscribeAll(): void {
    for (const remove of this.disposers) remove();
  }

  private add(subscriber: Subscriber, onRemoved?: () => void): () => void {
    const unsubscribe = this.eventFacade.subscribe((record) => subscriber(record, remove));
    const remove = () => {
      unsubscribe();
      this.disposers.delete(remove);
      onRemoved?.();
    };
    this.disposers.add(remove);
    return remove;
  }
}

function startTimer(giveUp: () => void) {
  const timer = setTimeout(giveUp, UNSERVED_LIMIT);
  // Under Node.js a subscriber that still waits must not keep the finished process alive.
  (timer as { unref?(): void }).unref?.();
  return timer;
}
