/*
 * Holds the words around importing and reading documents in English, Vietnamese and Chinese.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The three languages have the same seven keys, so a new text needs a line in each of them.
 * “locked” and “cantOpen” are separate because a password is something the learner can remove.
 */
export const pdfStrings = defineStrings({
  en: {
    read: "Read it now",
    later: "Later",
    cantOpen: "This document can't be opened.",
    locked: "It opens only with a password. Remove the password, or try another file.",
    noTextHere: "There's no text to look up here.",
    onlyPicture: "This page is a picture, so its words can't be looked up.",
    tooLong: "That's too much to look up. Select fewer words.",
  },
  vi: {
    read: "Đọc ngay",
    later: "Để sau",
    cantOpen: "Không mở được tài liệu này.",
    locked: "Tài liệu có mật khẩu. Hãy gỡ mật khẩu hoặc thử tệp khác.",
    noTextHere: "Chỗ này không có chữ để tra.",
    onlyPicture: "Trang này là ảnh nên không tra từ được.",
    tooLong: "Đoạn này dài quá. Bạn hãy chọn ít từ hơn.",
  },
  zh: {
    read: "现在就读",
    later: "以后再说",
    cantOpen: "无法打开这个文档。",
    locked: "这个文档有密码保护。请先去掉密码，或换个文件试试。",
    noTextHere: "这里没有可以查的文字。",
    onlyPicture: "这一页是图片，无法查词。",
    tooLong: "选得太多了，请少选一些。",
  },
});
