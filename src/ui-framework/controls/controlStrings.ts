/*
 * Holds the controls' own wording under the same keys in English, Vietnamese and Chinese.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * `describeState` falls back on `loading` and `couldntLoad` when a source brings no text. Tests
 * look controls up by the English wording, such as "Show password", so changing it affects them.
 */
export const controlStrings = defineStrings({
  en: {
    loading: "Loading",
    aMoment: "A moment",
    stillLoading: "This takes longer than usual",
    couldntLoad: "Couldn't load",
    showPassword: "Show password",
    hidePassword: "Hide password",
    hour: "Hour",
    minute: "Minute",
  },
  vi: {
    loading: "Đang tải",
    aMoment: "Chờ chút nhé",
    stillLoading: "Lâu hơn thường lệ một chút",
    couldntLoad: "Chưa tải được",
    showPassword: "Hiện mật khẩu",
    hidePassword: "Ẩn mật khẩu",
    hour: "Giờ",
    minute: "Phút",
  },
  zh: {
    loading: "正在加载",
    aMoment: "请稍候",
    stillLoading: "加载时间比平时长",
    couldntLoad: "未能加载",
    showPassword: "显示密码",
    hidePassword: "隐藏密码",
    hour: "时",
    minute: "分",
  },
});
