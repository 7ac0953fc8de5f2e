/**
 * Test IDs of the notify dialog's box and its closing button.
 */
export enum NotifyDialogIds {
  DIALOG = "DIALOG",
  CLOSE_DIALOG_BTN = "CLOSE_DIALOG_BTN",
}
