import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { Question } from "@/ui-framework/delegates/Question";
import { termStrings } from "../termStrings";

/** Asks after a new term whether another one follows. */
export const createNextQuestion = (close: () => void, addMore: () => void): Question => ({
  testID: "SUCCESS_DIALOG",
  message: termStrings.whatNext,
  // The form behind still holds the term that was just saved.
  closeOnTouchOutside: false,
  hidesCloseButton: true,
  onBackgroundPress: close,
  refusal: termStrings.close,
  refusalID: "CLOSE_DIALOG_BTN",
  onRefuse: close,
  answer: termStrings.addMore,
  answerID: "ADD_MORE_BTN",
  onConfirm: addMore,
});

/** Asks whether a term that the word book has already is added once more. */
export const createDuplicateQuestion = (addAgain: () => void): Question => ({
  testID: "SUCCESS_DIALOG",
  icon: Images.EGG_MAN_DETERMINED,
  message: termStrings.addAnyway,
  refusal: strings.NO,
  answer: strings.YES,
  onConfirm: addAgain,
});
