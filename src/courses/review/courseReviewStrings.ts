/*
 * Texts of the course review screen in three languages. Each language carries the same keys, and
 * `{0}` in `lastLearned` is the place where `formatString` puts the time of the last practice, so
 * a translation may move it but must keep it.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const courseReviewStrings = defineStrings({
  en: {
    lastLearned: "Last practised {0}",
    memory: "How well you know it",
    startReview: "Start reviewing",
    nothingDue: "Nothing to review. Finished lessons come back here when it's time.",
    backToCourse: "Back to the course",
  },
  vi: {
    lastLearned: "Luyện lần cuối {0}",
    memory: "Mức độ ghi nhớ",
    startReview: "Bắt đầu ôn",
    nothingDue: "Chưa có gì cần ôn. Bài đã học sẽ trở lại đây khi đến lúc.",
    backToCourse: "Về khóa học",
  },
  zh: {
    lastLearned: "上次练习：{0}",
    memory: "掌握程度",
    startReview: "开始复习",
    nothingDue: "现在没有要复习的。学完的课到时候会回到这里。",
    backToCourse: "返回课程",
  },
});
