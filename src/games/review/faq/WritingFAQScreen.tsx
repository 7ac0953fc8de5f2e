/*
 * Defines the writing FAQ screen with two questions of its own, looked up while drawing to follow
 * the display language.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineReviewFaq } from "./defineReviewFaq";

export const WritingFAQScreenContainer = defineReviewFaq(ScreenName.WRITING_FAQ_SCREEN, () => [
  { title: strings.Writing_FAQ_title_1, content: strings.Writing_FAQ_desc_1 },
  { title: strings.Writing_FAQ_title_2, content: strings.Writing_FAQ_desc_2 },
]);
