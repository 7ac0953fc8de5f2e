export type LifecycleState = "foreground" | "background";

export interface Lifecycle {
  getState(): LifecycleState;
  /** Calls the listener whenever the app is left or comes back; returns what ends that. */
  subscribe(listener: (state: LifecycleState) => void): () => void;
}
