import { ErrorCode } from "../enums/ErrorCode";
import { errorConverter } from "../request/ErrorConverter";
import { reportFailure } from "../utils/reportFailure";
import type { Failure } from "./Failure";
import { RequestError } from "./RequestError";

/** What was caught around a request, in the form that dialogs take. A fault of the app itself is also reported. */
export function toFailure(caught: unknown): Failure {
  if (caught instanceof RequestError) return caught.failure;
  const errorCode = errorConverter.getErrorCode(caught);
  if (errorCode === ErrorCode.GENERAL__UNKNOWN_ERROR) reportFailure(caught, "Around a request");
  return { errorCode, error: caught };
}
