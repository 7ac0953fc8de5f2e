/*
 * Describes a page to read as a kind of question that is answered by going on.
 */
import { config } from "@/core/config/config";
import { getPageText } from "../../info/addContentPages";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { ContentPageView } from "./ContentPageView";

/** A page to read. */
export const pageKind = defineQuestionKind({
  points: config.contentPage.course,
  // An empty text counts as no page.
  createModel: (question) => getPageText(question) || undefined,
  // Nothing is judged, so the HTML itself serves as the delegate.
  createDelegate: (html) => html,
  view: ContentPageView,
});
