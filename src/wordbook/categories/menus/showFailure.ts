import { toFailure } from "@/core/actions/toFailure";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";

/** Tells why a request has failed, where its success would have been told. */
export const showFailure = (caught: unknown): void =>
  showSnackBar({ text: getFailureMessage(toFailure(caught)) });
