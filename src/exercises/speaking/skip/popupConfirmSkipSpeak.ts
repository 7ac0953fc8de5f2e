/*
 * Asks the learner to confirm before speaking is skipped and passes the decision on through the
 * caller's callbacks; nothing is stored here, so noting the time of the skip is left to `onSkip`.
 */
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { speakMinusTime } from "./isSpeechSkipped";

/** Skipping one question also leaves out those that follow, so the learner is asked first. */
export function popupConfirmSkipSpeak(
  dialogDelegate: Pick<DialogDelegate, "confirm">,
  onSkip: () => void,
  onClose?: () => void,
): void {
  // One constant fills both the message and the answer, so each names the 15 minutes.
  dialogDelegate.confirm({
    icon: Images.EGG_MAN_DETERMINED,
    title: strings.confirm_skip_speak_title,
    message: formatString(strings.confirm_skip_speak_desc, speakMinusTime),
    verticalBtn: true,
    refusal: strings.confirm_skip_speak_btn1,
    refusalID: "continueBtn",
    answer: formatString(strings.skipNowMoreTime, speakMinusTime),
    answerID: "ok",
    onConfirm: onSkip,
    onClose,
  });
}
