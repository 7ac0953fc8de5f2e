/**
 * Repeats the test IDs that the form's view uses.
 */
export enum ForgotPasswordScreenIds {
  SCREEN = "FORGOT_PASSWORD_SCREEN",
  EMAIL_INPUT = "EMAIL_INPUT",
  SUBMIT_BTN = "SUBMIT_BTN",
}
