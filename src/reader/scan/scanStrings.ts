/*
 * Holds the words for scanning a photo, in English, Vietnamese and Chinese. `ScanStart` takes its
 * status line, note and button labels from here, and `scanPhoto` takes the message for a photo
 * that could not be picked.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The three languages hold the same nine keys, so a new text has to be added to each of them.
 * `noText` and `failed` are also looked up by name in `ScanStart`: renaming one here means
 * changing the values of `problem` too.
 */
export const scanStrings = defineStrings({
  en: {
    title: "Scan a text",
    explanation: "Take a photo of a page, a sign or a menu, and read it with look-up.",
    takePhoto: "Take a photo",
    choosePhoto: "Choose a photo",
    reading: "Reading your photo…",
    noText: "There's no text we can read in this photo. Try a sharp one in good light.",
    failed: "We couldn't read the photo this time. Please try again.",
    onlyLatin: "Tovi reads Latin letters only, not scripts such as Chinese, Japanese or Korean.",
    noCamera: "Allow Tovi to use the camera in your device's settings.",
  },
  vi: {
    title: "Quét văn bản",
    explanation: "Chụp một trang sách, biển báo hay thực đơn, rồi vừa đọc vừa tra từ.",
    takePhoto: "Chụp ảnh",
    choosePhoto: "Chọn ảnh",
    reading: "Đang đọc ảnh của bạn…",
    noText: "Không đọc được chữ trong ảnh này. Hãy thử một ảnh rõ nét và đủ sáng.",
    failed: "Lần này chưa đọc được ảnh. Bạn thử lại nhé.",
    onlyLatin: "Tovi chỉ đọc được chữ La-tinh, không đọc được chữ Trung, Nhật, Hàn và các hệ chữ khác.",
    noCamera: "Hãy cho phép Tovi dùng máy ảnh trong phần cài đặt của máy.",
  },
  zh: {
    title: "扫描文字",
    explanation: "拍一页书、一块招牌或一份菜单，边读边查词。",
    takePhoto: "拍照",
    choosePhoto: "选择照片",
    reading: "正在识别照片…",
    noText: "这张照片里没有能识别的文字。换一张清晰、光线好的试试。",
    failed: "这次没能识别照片，请再试一次。",
    onlyLatin: "Tovi 只能识别拉丁字母，不能识别中文、日文、韩文等文字。",
    noCamera: "请在设备的设置里允许 Tovi 使用相机。",
  },
});
