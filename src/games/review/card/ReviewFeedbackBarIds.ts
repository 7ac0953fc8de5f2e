/*
 * Builds a separate id for each grade's button from the grade's value.
 */
import type { Feedback } from "@/core/enums/Feedback";

export const ReviewFeedbackBarIds = {
  SELECT_FEEDBACK_BTN_BY_FEEDBACK: (grade: Feedback) => `SELECT_FEEDBACK_BTN_BY_FEEDBACK_${grade}`,
} as const;
