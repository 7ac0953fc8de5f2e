import { put } from "redux-saga/effects";
import { createAction } from "@/core/actions/createAction";
import type { FailedType } from "@/core/actions/getAnswerAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
import { isUnauthorized } from "@/core/request/getStatus";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { redact } from "@/core/utils/redact";
import { reportFailure } from "@/core/utils/reportFailure";

/** One step of a synchronisation, such as a page of terms. It is repeated until nothing is left. */
export interface SyncStep {
  run(): SagaIterator<StepResult>;
}

export interface StepResult {
  success: boolean;
  /** Nothing is left to do for now. */
  noMore: boolean;
  /** The step brought changes that other devices made. */
  hasNews?: boolean;
  /** The server did not take some of the changes: they stay unsent. */
  hasLeftovers?: boolean;
  /** The server had some of the changes already, and other devices may have replaced them since. */
  wasRepeated?: boolean;
  /** The server could not be reached, or does not know who asks: other steps would fail as well. */
  isCutOff?: boolean;
}

const OFFLINE_CODES: readonly string[] = [ErrorCode.GENERAL__NETWORK_ERROR, ErrorCode.GENERAL__TIMED_OUT];

/** Runs a step and lets no failure escape: it is announced, and the result tells of it. */
export function* performTask(
  name: string,
  failed: FailedType | undefined,
  work: () => SagaIterator<Omit<StepResult, "success">>,
): SagaIterator<StepResult> {
  try {
    return { success: true, ...(yield* work()) };
  } catch (failure) {
    const errorCode = errorConverter.getErrorCode(failure);
    const isCutOff = OFFLINE_CODES.includes(errorCode) || isUnauthorized(failure);
    if (!isCutOff && errorCode !== ErrorCode.GENERAL__CANCELLED)
      reportFailure(failure, name, Boolean(failed));
    if (failed) yield put(createAction(failed, { errorCode, error: redact(failure) }));
    return { success: false, noMore: false, isCutOff };
  }
}
