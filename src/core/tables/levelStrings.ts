import { defineStrings } from "../strings/defineStrings";

/** The levels of a learner, by their alias. */
export const levelStrings = defineStrings({
  en: {
    beginner: "Beginner",
    highBeginner: "High Beginner",
    intermediate: "Intermediate",
    highIntermediate: "High Intermediate",
    lowAdvanced: "Low Advanced",
    advanced: "Advanced",
    highAdvanced: "High Advanced",
  },
  vi: {
    beginner: "Mới bắt đầu",
    highBeginner: "Sơ cấp",
    intermediate: "Trung cấp",
    highIntermediate: "Trung cấp cao",
    lowAdvanced: "Tiền nâng cao",
    advanced: "Nâng cao",
    highAdvanced: "Thành thạo",
  },
  zh: {
    beginner: "入门",
    highBeginner: "初级",
    intermediate: "中级",
    highIntermediate: "中高级",
    lowAdvanced: "准高级",
    advanced: "高级",
    highAdvanced: "精通",
  },
});
