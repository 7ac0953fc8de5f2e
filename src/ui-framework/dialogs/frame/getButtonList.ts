import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { roundedCornerButtonStyles } from "../../controls/RoundedCornerButtonStyles";
import { NotifyDialogIds } from "../notify/NotifyDialogIds";
import type { DialogButtonRecord } from "../records/DialogButtonRecord";
import type { DialogBodyProps } from "./DialogFrame";

/** The buttons of a notify or choice dialog, with one to close it first where the record wants that. */
export function getButtonList({
  dialog,
  close,
}: Pick<DialogBodyProps, "dialog" | "close">): DialogButtonRecord[] {
  const own = dialog.buttonList ?? [];
  if (dialog.showCloseButton !== true) return [...own];
  const closing: DialogButtonRecord = {
    testID: NotifyDialogIds.CLOSE_DIALOG_BTN,
    text: strings.CLOSE,
    styles: (theme, screenLayout) => {
      const { mediumEmphasis } = config.styles.dark;
      return roundedCornerButtonStyles.getOutlineStyles(
        ButtonSize.NORMAL,
        3,
        mediumEmphasis,
        theme,
        screenLayout,
      );
    },
    onPress: close,
  };
  return [closing, ...own];
}
