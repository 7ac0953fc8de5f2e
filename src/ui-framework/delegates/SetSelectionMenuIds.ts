/**
 * Test IDs of the set menu, which must match the literals that `SetSelectionMenuDelegate` writes
 * itself.
 */
export const SetSelectionMenuIds = {
  SELECT_SET_BTN_BY_SET_NAME: (setName: string) => `SELECT_SET_BTN_BY_SET_NAME${setName}`,
  MANAGE_BTN: "MANAGE_BTN",
  ADD_SET_BTN: "ADD_SET_BTN",
} as const;
