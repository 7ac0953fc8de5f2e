import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { formatString } from "@/core/strings/formatString";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { accountStrings } from "../accountStrings";
import type { FormField } from "./FormField";

/** What the servers answer to a wrong password. */
export const WRONG_CREDENTIALS = "USER__WRONG_CREDENTIALS";

const reasons: Record<string, () => string> = {
  [WRONG_CREDENTIALS]: () => accountStrings.wrongPassword,
  [ErrorCode.USER__WEAK_PASSWORD]: () =>
    formatString(accountStrings.passwordTooShort, config.user.passwordMinLength),
};

/** What an empty field leads to, which the rules count as missing and not as wrong. */
const vague: readonly string[] = [ErrorCode.GENERAL__UNKNOWN_ERROR, ErrorCode.GENERAL__INVALID_DATA];

/** Says below the first empty field what belongs there, if that is the cause of the failure, and answers the field. */
export function rejectEmptyField(
  { errorCode = "" }: Failure,
  required: readonly FormField[],
): FormField | undefined {
  const empty = vague.includes(errorCode) ? required.find((field) => !field.get()) : undefined;
  empty?.reject(empty.getMissing ?? (() => accountStrings.fieldMissing));
  return empty;
}

/**
 * Writes the reason of a failure below the field that causes it. Answers the failure with that reason, for
 * dialogs, or undefined when it concerns none of the fields.
 */
export function rejectField(
  failure: Failure,
  fields: { readonly [errorCode: string]: FormField },
  required: readonly FormField[] = Object.values(fields),
): Failure | undefined {
  const { errorCode = "" } = failure;
  if (rejectEmptyField(failure, required)) return { error: { message: accountStrings.fieldMissing } };
  const field = fields[errorCode];
  if (!field) return undefined;
  const getReason = reasons[errorCode] ?? (() => getFailureMessage(failure));
  field.reject(getReason);
  return { error: { message: getReason() } };
}
