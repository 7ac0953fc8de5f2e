/*
 * Holds the texts of the snack bar in `offerLink`, which puts the possibly shortened address at
 * `{0}`.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const linkStrings = defineStrings({
  en: { wantsOtherApp: "This page wants to open another app: {0}", open: "Open" },
  vi: { wantsOtherApp: "Trang này muốn mở ứng dụng khác: {0}", open: "Mở" },
  zh: { wantsOtherApp: "此网页想打开其他应用：{0}", open: "打开" },
});
