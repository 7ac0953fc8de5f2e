import { strings } from "@/core/strings/strings";
import { outlineDialogButton } from "../../delegates/dialogButtonStyles";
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
    testID: "CLOSE_DIALOG_BTN",
    text: strings.CLOSE,
    styles: outlineDialogButton,
    onPress: close,
  };
  return [closing, ...own];
}
