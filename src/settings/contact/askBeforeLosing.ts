import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { formStrings } from "@/ui-framework/forms/formStrings";
import { contactStrings } from "./contactStrings";

/** For a message that is written, but not sent. */
export const askBeforeLosing = (dialogDelegate: DialogDelegate, leave: () => void): void =>
  dialogDelegate.confirm({
    title: contactStrings.notSent,
    message: contactStrings.leavingLosesText,
    verticalBtn: true,
    refusal: formStrings.goOnEditing,
    answer: contactStrings.leaveUnsent,
    isDiscouraged: true,
    onConfirm: leave,
  });
