/** The system's question whether ads may follow the learner across apps. Only iOS has one. */
export interface Tracking {
  /** Whether it has yet to be asked. */
  canAsk(): Promise<boolean>;
  /** The system keeps the answer, and obeys it by itself. */
  ask(): Promise<void>;
}
