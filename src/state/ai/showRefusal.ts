import type { Failure } from "@/core/actions/Failure";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

/** The error code for a learner who has asked all questions of the day. */
export const LIMIT_CHAT_HIT = "LIMIT_CHAT_HIT";

/** Tells why the AI service takes no question right now, when that is what went wrong. */
export function showRefusal(failure: Failure, dialogDelegate: DialogDelegate, maxQuery = 0): void {
  const buttonList = [
    { text: strings.gotIt, type: "save", onPress: () => dialogDelegate.dismiss() },
  ] as const;
  const closing = { buttonList, closeOnTouchOutside: true, icon: Images.EMPTY_ICON };
  if (failure.errorCode === LIMIT_CHAT_HIT) {
    dialogDelegate.showChoiceDialog({
      ...closing,
      title: formatString(strings.useMaxQuery, maxQuery || ""),
      message: strings.useMaxQueryDesc,
    });
  } else if (getMessage(failure).endsWith("Too Many Requests")) {
    dialogDelegate.showChoiceDialog({ ...closing, title: strings.highVolumeRequest });
  }
}

const getMessage = ({ error }: Failure): string =>
  typeof error === "object" && error !== null && "message" in error ? String(error.message).trim() : "";
