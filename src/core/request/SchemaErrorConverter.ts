/*
 * Turns a failed schema validation into one of the app's error codes, looked up by the path and
 * rule of the first detail. Whatever the table lacks becomes the general unknown error.
 */
import { ErrorCode } from "../enums/ErrorCode";
import { isSchemaError, type SchemaError } from "../validator/SchemaError";

const CODES: Record<string, ErrorCode> = {
  "email string.email": ErrorCode.USER__INVALID_EMAIL,
  "password string.min": ErrorCode.USER__WEAK_PASSWORD,
  "confirmPassword any.allowOnly": ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED,
  "setName any.empty": ErrorCode.SET__EMPTY_SET_NAME,
  "vocabularyText any.empty": ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT,
  "meaning any.empty": ErrorCode.DEFINITION__EMPTY_MEANING,
};

export class SchemaErrorConverter {
  isSchemaError(failure: unknown): failure is SchemaError {
    return isSchemaError(failure);
  }

  convertFirstErrorToErrorCode(error: SchemaError): ErrorCode {
    const [first] = error.details;
    if (!first) return ErrorCode.GENERAL__UNKNOWN_ERROR;
    // The path ["email"] with the type "string.email" gives the key "email string.email"; a nested
    // path is joined with dots.
    const path = first.path.join(".");
    if (path === "email" && first.context.name === "notEndsWithGuestDomain") {
      return ErrorCode.USER__INVALID_EMAIL;
    }
    return CODES[`${path} ${first.type}`] ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
  }
}
