/*
 * Turns a number of grade buttons into one sentence that names the grades on them, with the grades
 * taken from the delegate that picks the buttons.
 */
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { ReviewGradeButtonDelegate } from "../../grades/sheet/ReviewGradeButtonDelegate";
import { getGradeName } from "../../review/card/getGradeName";
import type { NotePart } from "../form/SettingNote";

const buttons = new ReviewGradeButtonDelegate();

/** The grades that so many buttons offer. */
export function describeButtons(count: number): NotePart[] {
  // Other counts give an empty list before the delegate is asked.
  if (![3, 4, 5].includes(count)) return [];
  const grades = buttons.getButtonsToShow(count).map(getGradeName).join(", ");
  return [`${formatString(strings.Use_feedback_buttons, count)} ${grades}`];
}
