/*
 * Labels of the theme choices, keyed by the values of ThemeTrigger.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const themeStrings = defineStrings({
  en: {
    System: "Same as device",
    Light: "Light",
    Dark: "Dark",
  },
  vi: {
    System: "Theo thiết bị",
    Light: "Sáng",
    Dark: "Tối",
  },
  zh: {
    System: "跟随系统",
    Light: "浅色",
    Dark: "深色",
  },
});
