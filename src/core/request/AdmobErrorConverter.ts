/*
 * Translates the ad failures it knows, given as plain texts, into error codes.
 */
import { ErrorCode } from "../enums/ErrorCode";

export class AdmobErrorConverter {
  /**
   * Keys are `unknown` so that a failure of any type can be looked up; only an exactly equal text
   * matches.
   */
  private readonly errorMapping = new Map<unknown, ErrorCode>([
    ["ERROR_CODE_INTERNAL_ERROR", ErrorCode.AD__INTERNAL_ERROR],
    ["ERROR_CODE_INVALID_REQUEST", ErrorCode.AD__INVALID_REQUEST],
    ["ERROR_CODE_NETWORK_ERROR", ErrorCode.AD__NETWORK_ERROR],
    ["ERROR_CODE_NO_FILL", ErrorCode.AD__NO_FILL],
  ]);

  isAdMobError(failure: unknown): boolean {
    return this.errorMapping.has(failure);
  }

  convertToErrorCode(failure: unknown): ErrorCode {
    return this.errorMapping.get(failure) ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
  }
}
