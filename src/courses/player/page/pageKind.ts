import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { ContentPageView } from "./ContentPageView";

/** A page to read. */
export const pageKind = defineQuestionKind({
  points: config.contentPage.course,
  createModel: (question) => {
    const html = question[get("keyTextContentPage") || "text"];
    return typeof html === "string" && html ? html : undefined;
  },
  createDelegate: (html) => html,
  view: ContentPageView,
});
