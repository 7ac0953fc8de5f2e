import { strings } from "@/core/strings/strings";
import type { FAQSection } from "@/ui-framework/controls/FAQList";

/** What learners ask about cards, whether they turn them or listen to them. */
export const cardQuestions = (): FAQSection[] => [
  { title: strings.Spaced_Repetition_title_1, content: strings.Spaced_Repetition_desc_1 },
  { title: strings.Spaced_Repetition_title_2, content: strings.Spaced_Repetition_desc_2 },
  { title: strings.Spaced_Repetition_title_3, content: strings.Spaced_Repetition_desc_3 },
  { title: strings.Spaced_Repetition_title_4, content: strings.Spaced_Repetition_desc_4 },
];
