/**
 * Test IDs for the screen and, by email, its rows.
 */
export const HistoryLoginScreenIds = {
  SCREEN: "HISTORY_LOGIN_SCREEN",
  ACCOUNT_BTN: (email: string) => `ACCOUNT_BTN_${email}`,
};
