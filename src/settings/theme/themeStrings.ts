import { defineStrings } from "@/core/strings/defineStrings";

export const themeStrings = defineStrings({
  en: {
    System: "Same as device",
    Light: "Light",
    Dark: "Dark",
    notYet: "For now this holds where you read texts. All other screens stay light.",
  },
  vi: {
    System: "Theo thiết bị",
    Light: "Sáng",
    Dark: "Tối",
    notYet: "Hiện lựa chọn này áp dụng khi bạn đọc văn bản. Các màn hình khác vẫn có màu sáng.",
  },
  zh: {
    System: "跟随系统",
    Light: "浅色",
    Dark: "深色",
    notYet: "目前只在阅读文本时生效，其他页面仍是浅色。",
  },
});
