import { defineStrings } from "@/core/strings/defineStrings";

export const themeStrings = defineStrings({
  en: {
    System: "Same as device",
    Light: "Light",
    Dark: "Dark",
    notYet: "Tovi still shows most screens in light colours. Your choice is kept for when dark ones arrive.",
  },
  vi: {
    System: "Theo thiết bị",
    Light: "Sáng",
    Dark: "Tối",
    notYet: "Hiện hầu hết màn hình của Tovi vẫn có màu sáng. Lựa chọn của bạn sẽ được dùng khi có màu tối.",
  },
  zh: {
    System: "跟随系统",
    Light: "浅色",
    Dark: "深色",
    notYet: "目前大部分页面仍是浅色。你的选择会保存下来，深色推出后就会生效。",
  },
});
