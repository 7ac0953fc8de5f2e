export interface ShareContent {
  message?: string;
  url?: string;
  /** The subject, where the chosen app has one. */
  title?: string;
}

export interface Sharing {
  /**
   * Answers the chosen app as far as the device tells, "clipboard" where there is no sheet, or null when the learner
   * closed it.
   */
  share(content: ShareContent): Promise<{ app?: string } | null>;
}
