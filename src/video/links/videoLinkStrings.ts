/*
 * Holds the texts of the link form in English, Vietnamese and Chinese. The three languages carry
 * the same four keys, so a new text belongs in each of them.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const videoLinkStrings = defineStrings({
  en: {
    pasteLink: "Paste a link",
    link: "Link of the video",
    hint: "Copy the link of a YouTube video, paste it here, then tap the button below.",
    open: "Open the video",
  },
  vi: {
    pasteLink: "Dán liên kết",
    link: "Liên kết video",
    hint: "Sao chép liên kết video YouTube, dán vào đây rồi bấm nút bên dưới.",
    open: "Mở video",
  },
  zh: {
    pasteLink: "粘贴链接",
    link: "视频链接",
    hint: "复制 YouTube 视频的链接，粘贴到这里，再点下方的按钮。",
    open: "打开视频",
  },
});
