import { ErrorCode } from "@/core/enums/ErrorCode";
import { CodedError } from "@/core/utils/CodedError";

/** The service has answered, but with nothing that could be shown. */
export const unreadableAnswer = (): CodedError =>
  new CodedError(ErrorCode.GENERAL__INVALID_DATA, "The AI's answer is empty or can't be read.");
