/**
 * Tells the two circles of letters apart by readable string values.
 */
export enum AtomShellType {
  INNER = "INNER",
  OUTER = "OUTER",
}
