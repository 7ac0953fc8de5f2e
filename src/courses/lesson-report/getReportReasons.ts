import { lessonStrings } from "../lessonStrings";

/** What the web form calls a reason of one's own. */
export const OTHER_REASON = "__other_option__";

export interface ReportReason {
  text: string;
  /** The field of the web form, and what it takes. */
  key: string;
  value: string;
}

/** The form is read in English, whatever the learner reads. */
export function getReportReasons(): ReportReason[] {
  const { wrongAnswer, wrongTranslation, badSound, badPicture, somethingElse } = lessonStrings;
  const reasons = [
    [wrongAnswer, "A right answer counts as wrong"],
    [wrongTranslation, "A translation is wrong"],
    [badSound, "The sound is missing or unclear"],
    [badPicture, "A picture is missing or doesn't fit"],
    [somethingElse, OTHER_REASON],
  ] as const;
  return reasons.map(([text, value]) => ({ text, key: "entry.1151619270", value }));
}
