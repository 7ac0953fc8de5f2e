/** The parts of a row, by the text of its term. */
export const ReviewFeedbackItemIds = {
  SHOW_FEEDBACK_SELECTION_MENU_BTN_BY_VOCABULARY_TEXT: (text: string) =>
    `SHOW_FEEDBACK_SELECTION_MENU_BTN_BY_VOCABULARY_TEXT_${text}`,
  NEXT_LEVEL_BY_VOCABULARY_TEXT: (text: string) => `NEXT_LEVEL_BY_VOCABULARY_TEXT_${text}`,
  NEXT_REVIEW_BY_VOCABULARY_TEXT: (text: string) => `NEXT_REVIEW_BY_VOCABULARY_TEXT_${text}`,
  REVIEWED_BY_VOCABULARY_TEXT: (text: string) => `REVIEWED_BY_VOCABULARY_TEXT${text}`,
} as const;
