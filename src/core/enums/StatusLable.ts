/**
 * Same members and values as StatusLabel, but a separate type to TypeScript.
 */
export enum StatusLable {
  START = "Start learning",
  CONTINUE = "Continue",
  END = "Play again",
}
