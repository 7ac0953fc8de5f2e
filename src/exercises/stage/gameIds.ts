/** The test ids that all skill games share. The screen's own is its name. */
export const gameIds = {
  PAUSE_BTN: "PAUSE_BTN",
  BACK_BTN: "BACK_BTN",
  START_BTN: "START_BTN",
  CORRECT_BTN: "CORRECT_BTN",
  INCORRECT_BTN: "INCORRECT_BTN",
  // Never in view together with the answers.
  TAKE_ANOTHER_QUIZ_BTN: "INCORRECT_BTN",
  QUIT_BTN: "QUIT_BTN",
} as const;
