import { isDamagedDatabase, isStorageFull } from "@/platform/database/failures";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import { AdmobErrorConverter } from "./AdmobErrorConverter";
import { ErrorResponseResolver } from "./ErrorResponseResolver";
import { HttpError, type HttpErrorKind } from "./HttpError";
import { SchemaErrorConverter } from "./SchemaErrorConverter";
import { SSOErrorConverter } from "./SSOErrorConverter";

const HTTP_CODES: Partial<Record<HttpErrorKind, ErrorCode>> = {
  network: ErrorCode.GENERAL__NETWORK_ERROR,
  timeout: ErrorCode.GENERAL__TIMED_OUT,
  cancelled: ErrorCode.GENERAL__CANCELLED,
};

const MESSAGE_CODES = new Map<unknown, ErrorCode>([
  ...Object.values(ErrorCode).map((code) => [code, code] as const),
  ["Network Error", ErrorCode.GENERAL__NETWORK_ERROR],
  ["Failed to grant permission", ErrorCode.GENERAL__FAILED_TO_GRANT_PERMISSION],
]);

class ErrorConverter {
  private readonly schemaErrorConverter = new SchemaErrorConverter();
  private readonly admobErrorConverter = new AdmobErrorConverter();
  private readonly errorResponseResolver = new ErrorResponseResolver();
  private readonly ssoErrorConverter = new SSOErrorConverter();

  /** An `ErrorCode`, or the code or text that a server gave. Never fails. */
  getErrorCode(failure: unknown): string {
    try {
      return this.findCode(failure) ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
    } catch {
      return ErrorCode.GENERAL__UNKNOWN_ERROR;
    }
  }

  private findCode(failure: unknown): string | undefined {
    if (failure instanceof CodedError) return failure.errorCode;
    if (this.schemaErrorConverter.isSchemaError(failure)) {
      return this.schemaErrorConverter.convertFirstErrorToErrorCode(failure);
    }
    if (this.admobErrorConverter.isAdMobError(failure)) {
      return this.admobErrorConverter.convertToErrorCode(failure);
    }
    if (this.ssoErrorConverter.isSSOError(failure)) return this.ssoErrorConverter.convertToErrorCode(failure);
    if (typeof failure === "string") return Object.values<string>(ErrorCode).find((code) => code === failure);
    if (typeof failure !== "object" || failure === null) return undefined;
    if ("code" in failure && failure.code === "ENSURLERRORDOMAIN-1009") {
      return ErrorCode.GENERAL__NETWORK_ERROR;
    }
    if (isStorageFull(failure)) return ErrorCode.GENERAL__STORAGE_FULL;
    if (isDamagedDatabase(failure)) return ErrorCode.GENERAL__STORAGE_DAMAGED;
    if (failure instanceof HttpError) {
      const body = failure.response?.data;
      if (this.errorResponseResolver.isValid(body, true)) {
        return this.errorResponseResolver.resolve(body, true).errorCode;
      }
      return HTTP_CODES[failure.kind];
    }
    return MESSAGE_CODES.get("message" in failure ? failure.message : undefined);
  }
}

export const errorConverter = new ErrorConverter();
