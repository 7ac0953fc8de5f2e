import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { outlineDialogButton, solidDialogButton } from "@/ui-framework/delegates/dialogButtonStyles";
import { LightBoxDialogIds } from "@/ui-framework/dialogs/LightBoxDialogIds";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { termStrings } from "../termStrings";
import { EditTermContainerScreenIds } from "./EditTermContainerScreenIds";

/** Asks after a new term whether another one follows. */
export const createNextDialog = (close: () => void, addMore: () => void): DialogRecord => ({
  testID: LightBoxDialogIds.SUCCESS_DIALOG,
  message: termStrings.whatNext,
  onBackgroundPress: close,
  buttonList: [
    {
      testID: LightBoxDialogIds.CLOSE_DIALOG_BTN,
      text: termStrings.close,
      styles: outlineDialogButton,
      onPress: close,
    },
    {
      testID: EditTermContainerScreenIds.ADD_MORE_BTN,
      text: termStrings.addMore,
      styles: solidDialogButton,
      onPress: addMore,
    },
  ],
});

/** Asks whether a term that the word book has already is added once more. */
export const createDuplicateDialog = (close: () => void, retry: () => void): DialogRecord => ({
  testID: LightBoxDialogIds.SUCCESS_DIALOG,
  icon: Images.EGG_MAN_DETERMINED,
  message: strings.duplicateAdded,
  closeOnTouchOutside: true,
  buttonList: [
    {
      testID: LightBoxDialogIds.CANCEL_BTN,
      text: termStrings.no,
      styles: outlineDialogButton,
      onPress: close,
    },
    { testID: LightBoxDialogIds.OKAY_BTN, text: strings.YES, styles: solidDialogButton, onPress: retry },
  ],
});
