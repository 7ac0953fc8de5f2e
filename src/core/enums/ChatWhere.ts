/**
 * Places a chat can belong to, with lower-case values.
 */
export enum ChatWhere {
  VIDEO = "video",
  READER = "reader",
  COURSE = "course",
  PROFILE = "profile",
}
