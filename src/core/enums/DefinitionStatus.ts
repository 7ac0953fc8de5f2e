/**
 * A definition is either active or marked as deleted.
 */
export enum DefinitionStatus {
  ACTIVE = "ACTIVE",
  DELETED = "DELETED",
}
