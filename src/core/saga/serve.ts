import type { Task } from "redux-saga";
import { call, cancel, cancelled, delay, fork, getContext, join, put, race, take } from "redux-saga/effects";
import type { Action } from "../actions/Action";
import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import type { Failure } from "../actions/Failure";
import { type AnswerType, getAnswerAction } from "../actions/getAnswerAction";
import { requestsInHand, withRequestId } from "../actions/requestId";
import { ErrorCode } from "../enums/ErrorCode";
import { errorConverter } from "../request/ErrorConverter";
import { CodedError } from "../utils/CodedError";
import { redact } from "../utils/redact";
import { reportFailure } from "../utils/reportFailure";
import { Answer, OtherAnswer } from "./Answer";
import type { SagaIterator, SagaLoop } from "./SagaLoop";
import { settle } from "./settle";

interface RequestDefinition<Request, Succeeded, Failed, Payload, Details> {
  request: Request;
  progress?: ActionType;
  /** Where the answer does not follow the naming rule: the request's name and `_SUCCEEDED`. */
  succeeded?: Succeeded;
  /** null: a failure is reported, but not answered. */
  failed?: Failed | null;
  /** "queue", the default, serves in order; "latest" cancels the older one; "parallel" serves all at once. */
  policy?: Policy;
  /** Milliseconds without a notice after which the work counts as stalled. */
  timeLimit?: number;
  /** What the failure answer carries beside `errorCode` and `error`. */
  failureDetails?: (payload: Payload) => Details;
}

type Policy = "queue" | "latest" | "parallel";
type Work<Payload, Result = unknown> = (
  payload: Payload,
  answer: Answer,
) => Result | Promise<Result> | SagaIterator<Result>;
/** Where the answer carries nothing, the work returns nothing; where there is none, whatever it likes. */
type ResultOf<Succeeded extends ActionType> = [Succeeded] extends [never]
  ? unknown
  : // biome-ignore lint/suspicious/noConfusingVoidType: it stands for what a function returns
    PayloadOf<Succeeded> | OtherAnswer | (null extends PayloadOf<Succeeded> ? void : never);
/** What is left of a definition once `serve` has checked its types. */
type Definition<Payload> = RequestDefinition<ActionType, ActionType, ActionType, Payload, object>;
type Handler = (action: Action, policy: Policy, earlier: Task | undefined) => SagaIterator<void>;

export interface RequestLoop extends SagaLoop {
  readonly handlers: ReadonlyMap<ActionType, Handler>;
}

const TIME_LIMIT = 5 * 60_000;

/**
 * Serves every request of one type, and answers each exactly once. A saga lists what it serves:
 *
 *     run() {
 *       return [
 *         serve(
 *           { request: ActionType.SET__EDIT, progress: ActionType.SET__EDITING },
 *           async ({ set }) => ({ set: await this.setModel.edit(set) }),
 *         ),
 *       ];
 *     }
 *
 * The payloads have the types that `ActionPayloads` lists.
 * What the function returns is the payload of `SET__EDIT_SUCCEEDED`; what it throws becomes `errorCode` and
 * `error` of `SET__EDIT_FAILED` (`throw new CodedError(ErrorCode.X)` names the code). Never put these yourself.
 * An async function that is cancelled runs on unheard; a generator (`yield* wait(promise)`) stops between two
 * steps, and may ask another saga (`yield* ask(...)`). Requests of one type wait for each other, which reads
 * need not ("parallel"); `inOrder(serve(...), serve(...))` makes several types share one queue.
 */
export function serve<
  Request extends ActionType,
  Succeeded extends ActionType = AnswerType<Request, "SUCCEEDED">,
  Failed extends ActionType = AnswerType<Request, "FAILED">,
>(
  definition: RequestDefinition<
    Request,
    Succeeded,
    Failed,
    PayloadOf<Request>,
    NoInfer<Omit<PayloadOf<Failed>, keyof Failure>>
  >,
  work: NoInfer<Work<PayloadOf<Request>, ResultOf<Succeeded>>>,
): RequestLoop {
  const handler: Handler = (action, policy, earlier) =>
    answerRequest(definition, work, action, waitForTurn(policy, earlier));
  return createLoop(new Map([[definition.request, handler]]), definition.policy ?? "queue");
}

/** Serves several request types from one queue, in the order in which the requests came. */
export const inOrder = (...loops: RequestLoop[]): RequestLoop =>
  createLoop(new Map(loops.flatMap(({ handlers }) => [...handlers])), "queue");

function createLoop(handlers: ReadonlyMap<ActionType, Handler>, policy: Policy): RequestLoop {
  const types = [...handlers.keys()];
  function* run(): SagaIterator {
    let last: Task | undefined;
    while (true) {
      const action: Action = yield take(types);
      const earlier = last?.isRunning() ? last : undefined;
      last = yield fork(handlers.get(action.type)!, action, policy, earlier);
    }
  }
  return { name: types.join(", "), handlers, run };
}

function* waitForTurn(policy: Policy, earlier: Task | undefined): SagaIterator<void> {
  if (!earlier || policy === "parallel") return;
  if (policy === "queue") {
    yield join(earlier);
  } else {
    yield call(settle);
    yield cancel(earlier);
  }
}

function* answerRequest<Payload>(
  definition: Definition<Payload>,
  work: Work<Payload>,
  action: Action,
  turn: SagaIterator<void>,
): SagaIterator<void> {
  const payload = action.payload as Payload;
  // A saga may put a request without an id: nobody else who waits must take the answer to it for their own.
  const requestId = action.requestId ?? withRequestId(action).requestId;
  const answer = new Answer(requestId, yield getContext("dispatch"));
  let isAnswered = false;
  requestsInHand.add(requestId);
  try {
    yield* turn;
    if (definition.progress) yield put(answer.create(definition.progress, null));
    let ending: Action | undefined;
    try {
      ending = createSuccess(definition, answer, yield* perform(definition, work, payload, answer));
    } catch (failure) {
      answer.abort();
      ending = createFailure(definition, answer, payload, failure);
    }
    isAnswered = true;
    // Outside the guarded work: what is stored is never reported as failed.
    if (ending) yield put(ending);
  } finally {
    requestsInHand.delete(requestId);
    if ((yield cancelled()) && !isAnswered) {
      answer.abort();
      const ending = createFailure(definition, answer, payload, new CodedError(ErrorCode.GENERAL__CANCELLED));
      if (ending) yield put(ending);
    }
  }
}

function* perform<Payload>(
  { request, timeLimit = TIME_LIMIT }: Definition<Payload>,
  work: Work<Payload>,
  payload: Payload,
  answer: Answer,
): SagaIterator {
  const { result, isStalled } = yield race({
    result: call(work, payload, answer),
    isStalled: call(waitForSilence, answer, timeLimit),
  });
  if (isStalled) throw new CodedError(ErrorCode.GENERAL__TIMED_OUT, `${request} took too long.`);
  return result;
}

/** Counts slices, not the clock: a phone that slept wakes up with every timer overdue. */
function* waitForSilence(answer: Answer, timeLimit: number): SagaIterator<true> {
  const slices = 10;
  for (let quiet = 0; quiet < slices; quiet++) {
    yield delay(timeLimit / slices);
    if (answer.takeSignOfLife()) quiet = -1;
  }
  return true;
}

function createSuccess<Payload>(
  { request, succeeded = getAnswerAction(request, "SUCCEEDED") }: Definition<Payload>,
  answer: Answer,
  result: unknown,
): Action | undefined {
  if (result instanceof OtherAnswer) return result.action;
  return succeeded && answer.create(succeeded, result);
}

function createFailure<Payload>(
  { request, failed = getAnswerAction(request, "FAILED"), failureDetails }: Definition<Payload>,
  answer: Answer,
  payload: Payload,
  failure: unknown,
): Action | undefined {
  const errorCode = errorConverter.getErrorCode(failure);
  const isExpected = errorCode !== ErrorCode.GENERAL__UNKNOWN_ERROR;
  if (!isExpected || (!failed && errorCode !== ErrorCode.GENERAL__CANCELLED))
    reportFailure(failure, request, Boolean(failed));
  if (!failed) return undefined;
  return answer.create(failed, { ...failureDetails?.(payload), errorCode, error: redact(failure) });
}
