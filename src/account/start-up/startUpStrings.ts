/*
 * Holds the texts for a start that fails, takes long or finds a newer version, in English,
 * Vietnamese and Chinese. The three blocks carry the same eleven keys, so a key that is added,
 * renamed or removed has to change in all of them. The step texts on the start-up screen draw on
 * two of these, the opening one and the one about taking longer, but only outside English.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The texts differ in what they promise about the learner's data. A full storage loses nothing,
 * while a damaged word book may have lost unsent changes, so one can't stand in for the other.
 */
export const startUpStrings = defineStrings({
  en: {
    cannotStart: "Tovi couldn't start",
    nothingLost: "Your words are safe on this device. Try again, or tell us what happened.",
    openInOtherTab: "Tovi is already open in another tab. Close that tab, then try again.",
    storageFull: "This device's storage is full. Nothing is lost: free up some space, then try again.",
    mustDownload:
      "Your word book on this device was damaged, and changes that hadn't been sent yet may be gone. Go online and try again, to get it from your account.",
    writeToUs: "Write to us",
    updateReady: "A newer version of Tovi is ready",
    updateNow: "Update now",
    updating: "Getting the new version…",
    opening: "Opening Tovi…",
    takesLonger: "This is taking longer than usual. Please leave Tovi open until it's done.",
  },
  vi: {
    cannotStart: "Tovi chưa khởi động được",
    nothingLost: "Từ vựng của bạn vẫn an toàn trên máy này. Bạn thử lại, hoặc cho chúng mình biết nhé.",
    openInOtherTab: "Tovi đang mở ở một tab khác. Bạn đóng tab đó rồi thử lại nhé.",
    storageFull: "Bộ nhớ của máy đã đầy. Dữ liệu vẫn còn nguyên: bạn dọn bớt rồi thử lại nhé.",
    mustDownload:
      "Sổ từ trên máy này bị hỏng, những thay đổi chưa kịp gửi đi có thể đã mất. Bạn kết nối mạng rồi thử lại để tải về từ tài khoản nhé.",
    writeToUs: "Viết cho chúng mình",
    updateReady: "Đã có phiên bản Tovi mới hơn",
    updateNow: "Cập nhật ngay",
    updating: "Đang tải phiên bản mới…",
    opening: "Đang mở Tovi…",
    takesLonger: "Việc này lâu hơn thường lệ. Bạn cứ để Tovi mở cho đến khi xong nhé.",
  },
  zh: {
    cannotStart: "Tovi 没能启动",
    nothingLost: "你的单词都安全地保存在本设备上。请再试一次，或者告诉我们发生了什么。",
    openInOtherTab: "Tovi 已在另一个标签页中打开。请先关闭那个标签页，再试一次。",
    storageFull: "设备的存储空间已满。数据没有丢失：请清理一些空间后再试。",
    mustDownload: "本设备上的单词本已损坏，尚未上传的改动可能已经丢失。请联网后再试，从你的账号重新下载。",
    writeToUs: "联系我们",
    updateReady: "Tovi 有新版本了",
    updateNow: "立即更新",
    updating: "正在下载新版本…",
    opening: "正在打开 Tovi…",
    takesLonger: "这次要比平时久一点，完成前请不要关闭 Tovi。",
  },
});
