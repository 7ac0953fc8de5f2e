import { defineStrings } from "@/core/strings/defineStrings";

/** What every form says. */
export const formStrings = defineStrings({
  en: {
    passwordTooShort: "Choose a password of at least {0} characters.",
    wrongPassword: "That's not the current password. Check it and try again.",
    goOnEditing: "Continue editing",
    leaveUnsaved: "Leave without saving",
    fieldMissing: "Fill in the marked field first.",
  },
  vi: {
    passwordTooShort: "Bạn hãy chọn mật khẩu có ít nhất {0} ký tự.",
    wrongPassword: "Mật khẩu hiện tại chưa đúng. Bạn kiểm tra rồi thử lại nhé.",
    goOnEditing: "Sửa tiếp",
    leaveUnsaved: "Thoát, không lưu",
    fieldMissing: "Bạn hãy điền ô được đánh dấu trước nhé.",
  },
  zh: {
    passwordTooShort: "请设置至少 {0} 个字符的密码。",
    wrongPassword: "当前密码不正确，请检查后再试。",
    goOnEditing: "继续编辑",
    leaveUnsaved: "不保存并离开",
    fieldMissing: "请先填写标出的一项。",
  },
});
