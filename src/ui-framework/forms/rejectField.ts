import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { formatString } from "@/core/strings/formatString";
import { getFailureMessage } from "../delegates/getFailureMessage";
import type { FormField } from "./FormField";
import { formStrings } from "./formStrings";

/** What the servers answer to a wrong password. */
export const WRONG_CREDENTIALS = "USER__WRONG_CREDENTIALS";

const reasons: Record<string, () => string> = {
  [WRONG_CREDENTIALS]: () => formStrings.wrongPassword,
  [ErrorCode.USER__WEAK_PASSWORD]: () =>
    formatString(formStrings.passwordTooShort, config.user.passwordMinLength),
};

/** What an empty field leads to, which the rules count as missing and not as wrong. */
const vague: readonly string[] = [ErrorCode.GENERAL__UNKNOWN_ERROR, ErrorCode.GENERAL__INVALID_DATA];

/** The field that each error code concerns. */
export type FieldsByCode = { readonly [errorCode: string]: FormField };

/** When an empty field is the cause of a failure, says below it what belongs there, and answers the field. */
export function rejectEmptyField(
  { errorCode = "" }: Failure,
  fields: FieldsByCode,
  required: readonly FormField[] = Object.values(fields),
): FormField | undefined {
  const suspects = vague.includes(errorCode) ? required : [fields[errorCode]];
  const empty = suspects.find((field) => field?.get() === "");
  empty?.reject(empty.getMissing ?? (() => formStrings.fieldMissing));
  return empty;
}

/**
 * Writes the reason of a failure below the field that causes it. Answers the failure with that reason, for
 * dialogs, or undefined when it concerns none of the fields.
 */
export function rejectField(
  failure: Failure,
  fields: FieldsByCode,
  required?: readonly FormField[],
): Failure | undefined {
  const { errorCode = "" } = failure;
  if (rejectEmptyField(failure, fields, required)) return { error: { message: formStrings.fieldMissing } };
  const field = fields[errorCode];
  if (!field) return undefined;
  const getReason = reasons[errorCode] ?? (() => getFailureMessage(failure));
  field.reject(getReason);
  return { error: { message: getReason() } };
}
