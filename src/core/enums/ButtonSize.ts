/**
 * Button sizes from the largest to the smallest, named by their values.
 */
export enum ButtonSize {
  X_LARGE = "X_LARGE",
  LARGE = "LARGE",
  NORMAL = "NORMAL",
  SMALL = "SMALL",
  X_SMALL = "X_SMALL",
}
