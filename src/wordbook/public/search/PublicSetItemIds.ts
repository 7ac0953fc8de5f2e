/**
 * Builds test IDs from titles: "Animals" gives `VIEW_DETAIL_BTN_BY_SET_TITLE_Animals`.
 */
export const PublicSetItemIds = {
  VIEW_DETAIL_BTN_BY_SET_TITLE: (title: string) => `VIEW_DETAIL_BTN_BY_SET_TITLE_${title}`,
};
