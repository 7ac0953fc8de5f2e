/**
 * Kinds of game that progress is kept for, in camel case.
 */
export enum ProgressGameType {
  LISTEN = "listen",
  QUIZ = "quiz",
  WRITE = "write",
  SHADOW = "shadow",
  ROLE_PLAY = "rolePlay",
}
