/*
 * Unwraps a query's answer, turning a failure marker into a network error with the caller's
 * message. A request that rejects passes its own error on unchanged.
 */
import { ErrorCode } from "@/core/enums/ErrorCode";
import { CodedError } from "@/core/utils/CodedError";
import { isFailureMarker } from "../service/isFailureMarker";

/** The answer itself, unless it is none. */
export async function fetchList<Result extends object>(
  request: Promise<Result | { error: true }>,
  message: string,
): Promise<Result> {
  const answer = await request;
  if (isFailureMarker(answer)) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, message);
  return answer as Result;
}
