/**
 * The test IDs of the chat screen and its skip button.
 */
export enum ChatBoxScreenIds {
  SCREEN = "CHAT_BOX_SCREEN",
  SKIP_BTN = "SKIP_BTN",
}
