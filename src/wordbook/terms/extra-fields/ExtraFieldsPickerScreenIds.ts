/**
 * The value has to equal the `testID` that the picker sheet renders with.
 */
export enum ExtraFieldsPickerScreenIds {
  SCREEN = "EXTRA_FIELDS_PICKER_SCREEN",
}
