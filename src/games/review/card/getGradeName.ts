/*
 * Gives a grade its name in the display language, and the test ID of its button.
 */
import type { Grade } from "@/core/enums/Grade";
import { defineStrings } from "@/core/strings/defineStrings";

const names = defineStrings<`${Grade}`>({
  en: { Poor: "Poor", Fair: "Fair", Good: "Good", Great: "Great", Superb: "Superb" },
  vi: { Poor: "Kém", Fair: "Tạm", Good: "Khá", Great: "Tốt", Superb: "Tuyệt" },
  zh: { Poor: "差", Fair: "一般", Good: "不错", Great: "很好", Superb: "完美" },
});

export const getGradeName = (grade: Grade): string => names[grade];

/**
 * A grade with the value Good gives SELECT_FEEDBACK_BTN_BY_FEEDBACK_Good.
 */
export const getGradeTestID = (grade: Grade): string => `SELECT_FEEDBACK_BTN_BY_FEEDBACK_${grade}`;
