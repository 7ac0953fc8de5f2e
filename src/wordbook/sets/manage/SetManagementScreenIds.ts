/**
 * Gives the set management screen and its parts their ids: fixed strings for single parts,
 * functions of a name for repeated ones.
 */
export const SetManagementScreenIds = {
  SCREEN: "SET_MANAGEMENT_SCREEN",
  TOP_BAR: "SET_MANAGEMENT_TOP_BAR",
  /** Ends the choosing of several sets. */
  CANCEL_BTN: "CANCEL_BTN",
  ADD_BTN: "ADD_BTN",
  SET_LIST: "SET_LIST",
  BULK_LEFT_BTN: "BULK_LEFT_BTN",
  BULK_RIGHT_BTN: "BULK_RIGHT_BTN",
  // The name is appended as it is: "ACTIVE" gives SELECT_TAB_BTN_BY_SET_STATUS_ACTIVE.
  SELECT_TAB_BTN_BY_SET_STATUS: (name: string) => `SELECT_TAB_BTN_BY_SET_STATUS_${name}`,
  SET_BTN_BY_NAME: (setName: string) => `SET_BTN_BY_NAME_${setName}`,
  OPTIONS_BTN_BY_NAME: (setName: string) => `SET_OPTIONS_BTN_BY_NAME_${setName}`,
} as const;
