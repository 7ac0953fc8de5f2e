import { defineStrings } from "@/core/strings/defineStrings";

export const startUpStrings = defineStrings({
  en: {
    cannotStart: "Tovi couldn't start",
    nothingLost: "Your words are safe on this device. Try again, or tell us what happened.",
    openInOtherTab: "Tovi is already open in another tab. Close that tab, then try again.",
    writeToUs: "Write to us",
    updateReady: "A newer version of Tovi is ready",
    updateNow: "Update now",
    updating: "Getting the new version…",
  },
  vi: {
    cannotStart: "Tovi chưa khởi động được",
    nothingLost: "Từ vựng của bạn vẫn an toàn trên máy này. Bạn thử lại, hoặc cho chúng tôi biết nhé.",
    openInOtherTab: "Tovi đang mở ở một thẻ khác. Bạn đóng thẻ đó rồi thử lại nhé.",
    writeToUs: "Viết cho chúng tôi",
    updateReady: "Đã có phiên bản Tovi mới hơn",
    updateNow: "Cập nhật ngay",
    updating: "Đang tải phiên bản mới…",
  },
  zh: {
    cannotStart: "Tovi 没能启动",
    nothingLost: "你的单词都安全地保存在本设备上。请再试一次，或者告诉我们发生了什么。",
    openInOtherTab: "Tovi 已在另一个标签页中打开。请先关闭那个标签页，再试一次。",
    writeToUs: "给我们写信",
    updateReady: "Tovi 有新版本了",
    updateNow: "立即更新",
    updating: "正在下载新版本…",
  },
});
