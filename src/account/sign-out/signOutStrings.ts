/*
 * Holds the texts of signing out in English, Vietnamese and Chinese: one for a refused request,
 * shown with a way to retry, and one that warns of changes not yet sent.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const signOutStrings = defineStrings({
  en: {
    failed: "We couldn't log you out yet. Please try again.",
    unsent:
      "Your latest changes aren't in your account yet. They stay on this device, and are sent when you log in here again.",
  },
  vi: {
    failed: "Chưa đăng xuất được. Bạn thử lại nhé.",
    unsent:
      "Những thay đổi mới nhất chưa được lưu vào tài khoản. Chúng vẫn nằm trên máy này và sẽ được gửi đi khi bạn đăng nhập lại ở đây.",
  },
  zh: {
    failed: "暂时没能退出登录，请再试一次。",
    unsent: "你最近的改动还没有存入账号。它们会留在本设备上，等你下次在这里登录时再上传。",
  },
});
