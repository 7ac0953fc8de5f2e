import { delay, put, race, take } from "redux-saga/effects";
import type { Action } from "../actions/Action";
import type { ActionType } from "../actions/ActionType";
import { getAnswerType } from "../actions/getAnswerType";
import { isAnswerToAnother, requestsInHand, UNSERVED_LIMIT, withRequestId } from "../actions/requestId";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import type { SagaIterator } from "./SagaLoop";

/**
 * Puts a request to another saga, waits for the answer to it and gives its payload. A failure answer is thrown
 * with its code: `const { user } = yield* ask<{ user: User }>(createAction(ActionType.USER__FETCH));`
 */
export function* ask<Result = unknown>(
  action: Action,
  succeeded: ActionType | readonly ActionType[] | undefined = getAnswerType(action.type, "SUCCEEDED"),
  failed: ActionType | undefined = getAnswerType(action.type, "FAILED"),
): SagaIterator<Result> {
  const request = withRequestId(action);
  const endings = [succeeded, failed].flat();
  const isAnswer = ({ type, requestId }: Action) =>
    endings.includes(type) && !isAnswerToAnother(requestId, request.requestId);
  yield put(request);
  const { answer } = yield race({
    answer: take(isAnswer as (action: { type: string }) => boolean),
    isUnserved: waitUntilUnserved(request.requestId),
  });
  if (!answer) throw new CodedError(ErrorCode.GENERAL__TIMED_OUT, `${action.type} was not answered.`);
  if (answer.type !== failed) return answer.payload;
  const { errorCode, error } = answer.payload;
  throw new CodedError(errorCode, error?.message, { cause: error });
}

function* waitUntilUnserved(requestId: string): SagaIterator<true> {
  do yield delay(UNSERVED_LIMIT);
  while (requestsInHand.has(requestId));
  return true;
}
