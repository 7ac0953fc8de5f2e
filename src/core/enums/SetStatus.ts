/**
 * States of a set; archived is not the same as deleted.
 */
export enum SetStatus {
  ACTIVE = "ACTIVE",
  ARCHIVED = "ARCHIVED",
  DELETED = "DELETED",
}
