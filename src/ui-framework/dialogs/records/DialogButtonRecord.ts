/** A button of a dialog. Openers dismiss the dialog in `onPress` when it should go. */
export interface DialogButtonRecord {
  testID?: string;
  text?: string;
  onPress?(): void;
  type?: "cancel" | "delete" | "deleteText" | "save" | "border" | "text";
  disabled?: boolean;
}
