/** The lesson player is driven like the games. */
export const CourseGameScreenIds = {
  BACK_BTN: "BACK_BTN",
  START_BTN: "START_BTN",
  // Never in view together with the answers.
  TAKE_ANOTHER_QUIZ_BTN: "INCORRECT_BTN",
  QUIT_BTN: "QUIT_BTN",
  SCREEN: "MIX_GAME_SCREEN",
} as const;
