import { random } from "@/platform/random";
import type { Action } from "../actions/Action";
import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import type { Failure } from "../actions/Failure";
import { type AnswerType, getAnswerAction } from "../actions/getAnswerAction";
import { InferableAction } from "../actions/InferableAction";
import { RequestError } from "../actions/RequestError";
import { isAnswerToAnother, requestsInHand, UNSERVED_LIMIT, withRequestId } from "../actions/requestId";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import type { EventFacade } from "./EventFacade";
import type { Subscriber } from "./Subscriber";

export interface ActionDispatcher {
  dispatch(action: Action): unknown;
}

export interface RequestOptions<Succeeded extends ActionType = never> {
  /** Hears each notice that the saga sends while it works: that it has begun, how far it is. */
  onProgress?(notice: InferableAction): void;
  /** The answer comes also after the screen has closed: for a step of a queue that other screens wait for. */
  outlivesScreen?: boolean;
  /** Where the answers do not follow the naming rule. */
  succeeded?: Succeeded | readonly Succeeded[];
  failed?: ActionType;
}

type RequestArguments<Type extends ActionType, Succeeded extends ActionType> =
  null extends PayloadOf<Type>
    ? [payload?: PayloadOf<Type>, options?: RequestOptions<Succeeded>]
    : [payload: PayloadOf<Type>, options?: RequestOptions<Succeeded>];

/** One screen's handle on the action store; its subscriptions end with the screen. */
export class EventBus {
  private readonly disposers = new Set<() => void>();
  private hasClosed = false;

  constructor(
    private readonly store: ActionDispatcher,
    private readonly eventFacade: EventFacade,
  ) {}

  /** True once its screen has gone. */
  get isClosed(): boolean {
    return this.hasClosed;
  }

  publish(action: Action): void {
    this.store.dispatch(withRequestId(action));
  }

  subscribe(subscriber: Subscriber): () => void {
    return this.add(subscriber);
  }

  /**
   * Asks a saga and gives its answer: `const { set } = await eventBus.request(ActionType.SET__EDIT, { set });`
   * A failure is thrown as `RequestError`, which `toFailure` unwraps. Once the screen has closed, the work goes on,
   * but the promise never settles: what must follow in any case belongs in the saga.
   */
  request<Type extends ActionType, Succeeded extends ActionType = AnswerType<Type, "SUCCEEDED">>(
    type: Type,
    ...[payload, options = {}]: RequestArguments<Type, Succeeded>
  ): Promise<PayloadOf<NoInfer<Succeeded>>> {
    const { succeeded = getAnswerAction(type, "SUCCEEDED"), failed = getAnswerAction(type, "FAILED") } =
      options;
    const request = withRequestId({ type, payload: payload ?? null });
    const successes: unknown[] = [succeeded].flat();
    const bus = options.outlivesScreen ? new EventBus(this.store, this.eventFacade) : this;
    return new Promise((resolve, reject) => {
      bus.send(request, failed, ({ action }, remove) => {
        const isOwn = action.requestId === request.requestId;
        if (!isOwn && action.requestId !== undefined) return;
        if (successes.includes(action.type)) {
          remove();
          resolve(action.payload as PayloadOf<Succeeded>);
        } else if (action.type === failed) {
          remove();
          reject(new RequestError(action.payload as Failure));
        } else if (isOwn && action.type !== type) options.onProgress?.(action);
      });
    });
  }

  /**
   * Publishes a request and gives the subscriber the answers to it, not those to other requests of its type. For
   * streams, and for answers that must be handled within the same dispatch; everything else takes `request`.
   */
  pubsub(action: Action, subscriber: Subscriber): () => void {
    return this.send(withRequestId(action), getAnswerAction(action.type, "FAILED"), subscriber);
  }

  unsubscribeAll(): void {
    this.hasClosed = true;
    for (const remove of this.disposers) remove();
  }

  /** A request that no saga takes within a minute is answered as failed, so that no dialog waits for ever. */
  private send(
    request: Required<Action>,
    failed: ActionType | undefined,
    subscriber: Subscriber,
  ): () => void {
    const succeeded = getAnswerAction(request.type, "SUCCEEDED");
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
        const isEnding = requestId === undefined && (type === succeeded || type === failed);
        if (isOwnAnswer || isEnding) clearTimeout(timer);
        subscriber(record, removeSelf);
      },
      () => clearTimeout(timer),
    );
    this.store.dispatch(request);
    return remove;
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
