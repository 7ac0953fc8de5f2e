/*
 * Wording of the login history in English, Vietnamese and Chinese; each language has the same
 * keys.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const historyLoginStrings = defineStrings({
  en: { guest: "Guest", empty: "Accounts that log in on this device appear here." },
  vi: { guest: "Khách", empty: "Những tài khoản từng đăng nhập trên máy này sẽ hiện ở đây." },
  zh: { guest: "游客", empty: "在本设备上登录过的账号会显示在这里。" },
});
