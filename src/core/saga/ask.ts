/*
 * Lets one saga make a request of another and wait for the answer to that very request. The
 * request gets an id and is put, then a race decides: the matching answer ends the wait, or the
 * watch on `requestsInHand` finds that nobody has the request.
 */
import { delay, put, race, take } from "redux-saga/effects";
import type { Action, ActionOf } from "../actions/Action";
import type { PayloadOf } from "../actions/ActionPayloads";
import type { ActionType } from "../actions/ActionType";
import { type AnswerType, getAnswerAction } from "../actions/getAnswerAction";
import { RequestError } from "../actions/RequestError";
import { isAnswerToAnother, requestsInHand, UNSERVED_LIMIT, withRequestId } from "../actions/requestId";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import type { SagaIterator } from "./SagaLoop";

/**
 * Puts a request to another saga, waits for the answer to it and gives its payload. A failure answer is thrown
 * with its code: `const { user } = yield* ask(createAction(ActionType.USER__FETCH));`
 */
export function* ask<Type extends ActionType, Succeeded extends ActionType = AnswerType<Type, "SUCCEEDED">>(
  action: ActionOf<Type>,
  succeeded?: Succeeded | readonly Succeeded[],
): SagaIterator<PayloadOf<NoInfer<Succeeded>>> {
  const request = withRequestId(action);
  const failed = getAnswerAction(action.type, "FAILED");
  const endings: unknown[] = [succeeded ?? getAnswerAction(action.type, "SUCCEEDED"), failed].flat();
  // The type alone is not enough: two sagas may wait for the same type at once, and the id keeps
  // them from taking each other's answer.
  const isAnswer = ({ type, requestId }: Action) =>
    endings.includes(type) && !isAnswerToAnother(requestId, request.requestId);
  yield put(request);
  const { answer } = yield race({
    answer: take(isAnswer as (action: { type: string }) => boolean),
    isUnserved: waitUntilUnserved(request.requestId),
  });
  if (!answer) throw new CodedError(ErrorCode.GENERAL__TIMED_OUT, `${action.type} was not answered.`);
  if (answer.type === failed) throw new RequestError(answer.payload);
  return answer.payload;
}

function* waitUntilUnserved(requestId: string): SagaIterator<true> {
  // Waits first and looks afterwards, so a request has one full limit to be taken up. While it
  // stays in hand, another round follows, however long its queue is.
  do yield delay(UNSERVED_LIMIT);
  while (requestsInHand.has(requestId));
  return true;
}
