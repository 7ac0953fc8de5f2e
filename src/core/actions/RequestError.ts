import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import type { Failure } from "./Failure";

/** A `_FAILED` answer, thrown at whoever waited for it. */
export class RequestError extends CodedError {
  constructor(readonly failure: Failure) {
    const { errorCode = ErrorCode.GENERAL__UNKNOWN_ERROR, error } = failure;
    super(errorCode, error instanceof Error ? error.message : undefined, { cause: error });
  }
}
