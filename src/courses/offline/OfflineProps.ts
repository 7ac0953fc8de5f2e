/** How the learner goes on from what is on the device. */
export interface OfflineProps {
  isOffline: boolean;
  onCheckConnection(): Promise<void>;
  /** Opens the translator, which works offline with a downloaded dictionary. */
  onTranslate?(): void;
  /** Leads to the courses, from where there are none. */
  onChooseLesson?(): void;
}
