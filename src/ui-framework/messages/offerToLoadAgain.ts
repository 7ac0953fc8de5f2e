import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { installation } from "@/platform/installation";
import { updates } from "@/platform/updates";
import { delegateStrings } from "../delegates/delegateStrings";
import { hideMessage, shownMessage, showSnackBar } from "./messages";

/** Longer than news stands: the learner may have to see to the connection first. */
const TIME = 15_000;

/**
 * Says that the code of a screen did not come, in a snack bar: a dialog's code might not come either. Answers the
 * function that takes the offer back.
 * @param stays for where the learner has nothing else to press
 */
export function offerToLoadAgain(
  failure: unknown,
  place: string,
  retry: () => void,
  { stays = false } = {},
): () => void {
  reportFailure(failure, place);
  const onAction = async () => {
    if (await installation.isReplaced()) await updates.restart();
    else retry();
  };
  showSnackBar({
    text: delegateStrings.screenNotLoaded,
    actionText: strings.TryAgain,
    onAction,
    time: stays ? Infinity : TIME,
  });
  const offer = shownMessage.get();
  return () => {
    if (shownMessage.get() === offer) hideMessage();
  };
}
