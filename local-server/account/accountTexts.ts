/*
 * Settles which language a caller gets and holds the wording of the account pages and mails in
 * each. `pageLanguage` turns whatever a caller names into a key of `accountTexts`, so "fr" ends at
 * the English texts instead of an error. The English entry sets the shape for the others: a text
 * added there has to be added to each language before the types fit. Texts with a changing part
 * are functions, so that each language places the address, link or password where its sentence
 * needs it.
 */
import { z } from "zod";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { MIN_PASSWORD_LENGTH } from "./passwords";

/** The language in which the learner reads pages and mails. Callers that name none get English. */
export const pageLanguage = z.enum(DisplayLanguage).catch(DisplayLanguage.EN);

/**
 * Without `as const` the values have the type `string`, so translations may differ in wording but
 * not in their keys.
 */
const english = {
  deleteTitle: "Delete your account?",
  /** Guests have an address that only the app knows: for them it stays out. */
  deleteText: (email?: string) =>
    `Your account${email ? ` ${email}` : ""}, your word book and your progress will be deleted. This cannot be undone.`,
  deleteButton: "Delete my account",
  deletedTitle: "Your account is deleted",
  deletedText: "You can close this page.",
  expiredTitle: "This link is no longer valid",
  deleteAgain: "Open it once more from the app's settings.",
  passwordTitle: "Choose a new password",
  passwordLabel: `New password, with at least ${MIN_PASSWORD_LENGTH} characters`,
  save: "Save",
  passwordAgain: "Ask for a new one in the app.",
  savedTitle: "Your new password is saved",
  savedText: "Log in with it in the app.",
  // The day named here is `resetTokenLifetime` in Accounts.ts; a change there has to reach this
  // sentence in each language.
  passwordMail: (link: string) => `You can do that at ${link}\nThe link is valid for one day.`,
  welcomeSubject: "Welcome to Tovi",
  welcomeMail: (password: string) =>
    `Your temporary password is ${password}\nYou can change it in the app's settings.`,
};

/** The pages about an account that open outside the app, and the mails that lead to them. */
export const accountTexts: Record<DisplayLanguage, typeof english> = {
  en: english,
  vi: {
    deleteTitle: "Xóa tài khoản của bạn?",
    deleteText: (email) =>
      `Tài khoản${email ? ` ${email}` : ""}, sổ từ và tiến độ học của bạn sẽ bị xóa. Bạn không thể hoàn tác việc này.`,
    deleteButton: "Xóa tài khoản của tôi",
    deletedTitle: "Tài khoản của bạn đã được xóa",
    deletedText: "Bạn có thể đóng trang này.",
    expiredTitle: "Liên kết này không còn hiệu lực",
    deleteAgain: "Hãy mở lại từ phần cài đặt của ứng dụng.",
    passwordTitle: "Chọn mật khẩu mới",
    passwordLabel: `Mật khẩu mới, ít nhất ${MIN_PASSWORD_LENGTH} ký tự`,
    save: "Lưu",
    passwordAgain: "Hãy yêu cầu liên kết mới trong ứng dụng.",
    savedTitle: "Đã lưu mật khẩu mới",
    savedText: "Hãy đăng nhập ứng dụng bằng mật khẩu này.",
    passwordMail: (link) => `Bạn có thể chọn mật khẩu tại ${link}\nLiên kết có hiệu lực trong một ngày.`,
    welcomeSubject: "Chào mừng bạn đến với Tovi",
    welcomeMail: (password) =>
      `Mật khẩu tạm thời của bạn là ${password}\nBạn có thể đổi mật khẩu trong phần cài đặt của ứng dụng.`,
  },
  zh: {
    deleteTitle: "要注销账号吗？",
    deleteText: (email) =>
      `${email ? `账号 ${email}、你的` : "你的账号、"}单词本和学习进度都会被删除，而且无法恢复。`,
    deleteButton: "注销我的账号",
    deletedTitle: "账号已注销",
    deletedText: "可以关闭此页面了。",
    expiredTitle: "链接已失效",
    deleteAgain: "请从应用的设置中重新打开。",
    passwordTitle: "设置新密码",
    passwordLabel: `新密码，至少 ${MIN_PASSWORD_LENGTH} 个字符`,
    save: "保存",
    passwordAgain: "请在应用中重新申请。",
    savedTitle: "新密码已保存",
    savedText: "请在应用中用新密码登录。",
    passwordMail: (link) => `请打开 ${link} 设置新密码。\n链接一天内有效。`,
    welcomeSubject: "欢迎使用 Tovi",
    welcomeMail: (password) => `你的临时密码是 ${password}\n可以在应用的设置中修改。`,
  },
};
