/**
 * Builds test IDs for the controls of one listed book by appending its name unchanged, so equal
 * names give equal IDs.
 */
export const CategoryItemIds = {
  VIEW_DETAIL_BTN_BY_CATEGORY_NAME: (name: string) => `VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${name}`,
  SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME: (name: string) => `SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${name}`,
  SELECT_BTN_BY_CATEGORY_NAME: (name: string) => `SELECT_BTN_BY_CATEGORY_NAME_${name}`,
  UNSELECT_BTN_BY_CATEGORY_NAME: (name: string) => `UNSELECT_BTN_BY_CATEGORY_NAME_${name}`,
} as const;
