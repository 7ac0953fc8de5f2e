import { put } from "redux-saga/effects";
import { createAction } from "@/core/actions/createAction";
import type { FailedType } from "@/core/actions/getAnswerType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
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
  /** The server could not be reached: other steps would fail as well. */
  isOffline?: boolean;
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
    const isOffline = OFFLINE_CODES.includes(errorCode);
    if (!isOffline) reportFailure(failure, name);
    if (failed) yield put(createAction(failed, { errorCode, error: redact(failure) }));
    return { success: false, noMore: false, isOffline };
  }
}
