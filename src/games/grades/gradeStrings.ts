import { defineStrings } from "@/core/strings/defineStrings";

/** What the lists of grades say. */
export const gradeStrings = defineStrings({
  en: {
    title: "Your words",
    reviewed: "Reviewed",
    knownWell: "{0}% good or better",
    editAll: "Compare grades",
    chooseTerm: "Choose a word to see when each grade brings it back.",
  },
  vi: {
    title: "Từ vựng của bạn",
    reviewed: "Đã ôn",
    knownWell: "{0}% từ mức Khá trở lên",
    editAll: "So sánh các mức",
    chooseTerm: "Chọn một từ để xem khi nào từ đó quay lại với từng mức.",
  },
  zh: {
    title: "你的单词",
    reviewed: "已复习",
    knownWell: "{0}% 达到“不错”或更好",
    editAll: "比较评分",
    chooseTerm: "选一个单词，看看不同的评分会让它多久后再出现。",
  },
});
