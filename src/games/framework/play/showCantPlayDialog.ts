import { strings } from "@/core/strings/strings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";

/** There is something to review, but nothing that this game can play with. Takes the place of a waiting dialog. */
export const showCantPlayDialog = (
  requestDialogs: Pick<RequestDialogs, "showEnd">,
  message = strings.notEnoughWordsToPlay,
): void =>
  requestDialogs.showEnd((dialogDelegate) =>
    dialogDelegate.show({
      title: strings.cantPlayGame,
      message,
      showCloseButton: true,
      closeOnTouchOutside: true,
    }),
  );
