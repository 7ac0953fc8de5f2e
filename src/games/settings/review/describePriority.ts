/*
 * Explains a review priority as parts of a note: its name in bold, what it does and a tip.
 */
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { strings } from "@/core/strings/strings";
import type { NotePart } from "../form/SettingNote";

/** Which terms come first, and whom that suits. */
export function describePriority(priority: ReviewPriority): NotePart[] {
  // The colon and the spaces are written into the parts here, so the parts can be set one after
  // another without a separator.
  switch (priority) {
    case ReviewPriority.DUE_TERMS_FIRST:
      return [
        { bold: `${strings.Due_terms_first}: ` },
        `${strings.review_priority_desc_DUE_TERMS_FIRST} `,
        strings.review_priority_desc_NEW_TERMS_FIRST_Tip,
      ];
    case ReviewPriority.NEW_TERMS_FIRST:
      return [
        { bold: `${strings.New_terms_first}: ` },
        `${strings.review_priority_desc_NEW_TERMS_FIRST} `,
        strings.review_priority_desc_NEW_TERMS_FIRST_Tip,
      ];
    case ReviewPriority.NO_PRIORITY:
      return [
        { bold: `${strings.No_priority}: ` },
        `${strings.review_priority_desc_NO_PRIORITY} `,
        strings.review_priority_desc_NO_PRIORITY_Tip,
      ];
    // A value outside the three priorities gives an empty note instead of an error.
    default:
      return [];
  }
}
