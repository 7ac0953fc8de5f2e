import { defineStrings } from "@/core/strings/defineStrings";

export const signOutStrings = defineStrings({
  en: { failed: "We couldn't log you out yet. Please try again." },
  vi: { failed: "Chưa đăng xuất được. Bạn thử lại nhé." },
  zh: { failed: "暂时没能退出登录，请再试一次。" },
});
