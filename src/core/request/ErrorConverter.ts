/*
 * Turns whatever was thrown into one text: an `ErrorCode`, or what a server sent. `findCode` tries
 * the kinds of failure in a fixed order and the first match settles the answer, so moving a check
 * can change the result for a failure that fits several. What stays unrecognised comes back as
 * undefined, which `getErrorCode` turns into the general unknown code.
 */
import { isDamagedDatabase, isStorageFull } from "@/platform/database/failures";
import { ErrorCode } from "../enums/ErrorCode";
import { CodedError } from "../utils/CodedError";
import { resolverOf } from "../validator/AbstractResolver";
import { text } from "../validator/rules";
import { isSchemaError, type SchemaError } from "../validator/SchemaError";
import { HttpError, type HttpErrorKind } from "./HttpError";

/**
 * Keys are the path of the failed field, a space and the type of the broken rule: an empty
 * `setName` gives "setName any.empty".
 */
const CODES: Record<string, ErrorCode> = {
  "email string.email": ErrorCode.USER__INVALID_EMAIL,
  "password string.min": ErrorCode.USER__WEAK_PASSWORD,
  "confirmPassword any.allowOnly": ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED,
  "setName any.empty": ErrorCode.SET__EMPTY_SET_NAME,
  "vocabularyText any.empty": ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT,
  "meaning any.empty": ErrorCode.DEFINITION__EMPTY_MEANING,
};

class SchemaErrorConverter {
  isSchemaError(failure: unknown): failure is SchemaError {
    return isSchemaError(failure);
  }

  convertFirstErrorToErrorCode(error: SchemaError): ErrorCode {
    // Only the first detail counts, even when several fields failed.
    const [first] = error.details;
    if (!first) return ErrorCode.GENERAL__UNKNOWN_ERROR;
    const path = first.path.join(".");
    // A pattern is told apart by its own name, because the table above knows only "string.email"
    // for this field.
    if (path === "email" && first.context.name === "notEndsWithGuestDomain") {
      return ErrorCode.USER__INVALID_EMAIL;
    }
    // The whole path must match: a `meaning` within a list has a longer path and ends as unknown.
    return CODES[`${path} ${first.type}`] ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
  }
}

interface SSOError {
  error: unknown;
  messages?: { message?: string }[];
}

/** Failures of the sign-on service and of `apiHttpClient`: the server's own code or text is passed on. */
class SSOErrorConverter {
  isSSOError(failure: unknown): failure is SSOError {
    // An `error` that is null, false or empty does not count, so such an object goes on to the
    // later checks.
    return typeof failure === "object" && failure !== null && "error" in failure && Boolean(failure.error);
  }

  convertToErrorCode(failure: unknown): string {
    const message = this.isSSOError(failure) ? failure.messages?.[0]?.message : undefined;
    // `||` rather than `??`, so that an empty message also becomes the unknown code.
    return message || ErrorCode.GENERAL__UNKNOWN_ERROR;
  }
}

/** The body that the main API sends with a failure status. */
class ErrorResponseResolver extends resolverOf({ errorCode: text }) {}

class AdmobErrorConverter {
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

/**
 * "status" has no entry: without a readable code in its body, such a failure ends as unknown.
 */
const HTTP_CODES: Partial<Record<HttpErrorKind, ErrorCode>> = {
  network: ErrorCode.GENERAL__NETWORK_ERROR,
  timeout: ErrorCode.GENERAL__TIMED_OUT,
  cancelled: ErrorCode.GENERAL__CANCELLED,
};

/**
 * Each code also stands for itself, so an `Error` whose message is a code gives that code.
 */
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
    // Reading a foreign object can itself throw, for example in a getter; callers that are already
    // handling a failure must not get a second one.
    try {
      return this.findCode(failure) ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
    } catch {
      return ErrorCode.GENERAL__UNKNOWN_ERROR;
    }
  }

  private findCode(failure: unknown): string | undefined {
    // Passed on unchanged even when it is not in `ErrorCode`, as with "OWN__CODE".
    if (failure instanceof CodedError) return failure.errorCode;
    if (this.schemaErrorConverter.isSchemaError(failure)) {
      return this.schemaErrorConverter.convertFirstErrorToErrorCode(failure);
    }
    // Has to come before the check for strings, since ad failures are plain strings that would
    // find no equal code there.
    if (this.admobErrorConverter.isAdMobError(failure)) {
      return this.admobErrorConverter.convertToErrorCode(failure);
    }
    // Ends the search for any object with a truthy `error`, even one without a message.
    if (this.ssoErrorConverter.isSSOError(failure)) return this.ssoErrorConverter.convertToErrorCode(failure);
    if (typeof failure === "string") return Object.values<string>(ErrorCode).find((code) => code === failure);
    // From here on the failure is an object, which the `in` checks below need: `in` throws on null
    // and primitives.
    if (typeof failure !== "object" || failure === null) return undefined;
    if ("code" in failure && failure.code === "ENSURLERRORDOMAIN-1009") {
      return ErrorCode.GENERAL__NETWORK_ERROR;
    }
    if (isStorageFull(failure)) return ErrorCode.GENERAL__STORAGE_FULL;
    if (isDamagedDatabase(failure)) return ErrorCode.GENERAL__STORAGE_DAMAGED;
    if (failure instanceof HttpError) {
      const body = failure.response?.data;
      // The server's own code wins over the kind of failure; the kind decides only when the body
      // does not fit.
      if (this.errorResponseResolver.isValid(body, true)) {
        return this.errorResponseResolver.resolve(body, true).errorCode;
      }
      return HTTP_CODES[failure.kind];
    }
    // The message must match exactly; an object without one finds nothing.
    return MESSAGE_CODES.get("message" in failure ? failure.message : undefined);
  }
}

export const errorConverter = new ErrorConverter();
