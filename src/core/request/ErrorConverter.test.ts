/*
 * Feeds one failure of each kind to the shared `errorConverter` and compares the code or text that
 * comes out. Validation failures are produced by really running the rules, so these rows also
 * cover the paths and types that the rules report.
 */
import { ErrorCode } from "../enums/ErrorCode";
import { assertRequired } from "../utils/assertRequired";
import { CodedError } from "../utils/CodedError";
import * as rule from "../validator/rules";
import { errorConverter } from "./ErrorConverter";
import { networkError } from "./networkError";

/**
 * Gives back what `run` throws, so that a table row can hold a real failure as its value.
 */
const failureOf = (run: () => void): unknown => {
  try {
    run();
  } catch (failure) {
    return failure;
  }
  return "nothing failed";
};
const email = rule.pattern(/^(?!.*@guest\.)/, "notEndsWithGuestDomain");
/**
 * Puts `meaning` inside a list, so the failure's path is longer than "meaning" and the code for an
 * empty meaning does not apply.
 */
const definitions = rule.list(rule.record({ meaning: rule.text }));

test.each<[string, unknown, string]>([
  ["nothing", null, ErrorCode.GENERAL__UNKNOWN_ERROR],
  [
    "an empty set name",
    failureOf(() => assertRequired({ setName: "" }, { setName: rule.text })),
    ErrorCode.SET__EMPTY_SET_NAME,
  ],
  [
    "a guest's address",
    failureOf(() => assertRequired({ email: "a@guest.co" }, { email })),
    ErrorCode.USER__INVALID_EMAIL,
  ],
  [
    "a short password",
    failureOf(() => assertRequired({ password: "abc" }, { password: rule.textOfAtLeast(6) })),
    ErrorCode.USER__WEAK_PASSWORD,
  ],
  [
    "a nested meaning",
    failureOf(() => assertRequired({ definitions: [{ meaning: "" }] }, { definitions })),
    ErrorCode.GENERAL__UNKNOWN_ERROR,
  ],
  ["an ad failure", "ERROR_CODE_NO_FILL", ErrorCode.AD__NO_FILL],
  ["a server's text", { error: true, messages: [{ message: "Own text" }] }, "Own text"],
  ["a server error without a text", { error: true }, ErrorCode.GENERAL__UNKNOWN_ERROR],
  ["a missing connection on iOS", { code: "ENSURLERRORDOMAIN-1009" }, ErrorCode.GENERAL__NETWORK_ERROR],
  ["a full disk", new Error("SQLITE_FULL: database or disk is full"), ErrorCode.GENERAL__STORAGE_FULL],
  ["a damaged database", new Error("database disk image is malformed"), ErrorCode.GENERAL__STORAGE_DAMAGED],
  ["an offline device", networkError(), ErrorCode.GENERAL__NETWORK_ERROR],
  [
    "a code as message",
    new Error(ErrorCode.VOCABULARY__NO_DEFINITIONS),
    ErrorCode.VOCABULARY__NO_DEFINITIONS,
  ],
  ["a coded failure", new CodedError("OWN__CODE"), "OWN__CODE"],
  ["a text that is a code", "SET__ALREADY_EXISTS", ErrorCode.SET__ALREADY_EXISTS],
  ["any other text", "toString", ErrorCode.GENERAL__UNKNOWN_ERROR],
])("%s becomes its code", (_, failure, code) => {
  // The row "toString" shows that a text is compared with the values of `ErrorCode`, not looked up
  // as a property name.
  expect(errorConverter.getErrorCode(failure)).toBe(code);
});
