/** Keeps the screen on while nobody touches it. */
export interface KeepAwake {
  activate(): void;
  deactivate(): void;
}
