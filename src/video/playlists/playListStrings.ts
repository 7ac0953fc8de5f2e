/*
 * Holds the texts of the playlist screens in English, Vietnamese and Chinese, under the same keys.
 * A {0} stands where a name goes in, so savedTo with "Travel" reads Saved to “Travel”. A
 * translation must keep the {0}, though its place in the sentence may differ.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const playListStrings = defineStrings({
  en: {
    name: "Name of the playlist",
    notSaved: "We couldn't save this. Please try again.",
    savedTo: "Saved to “{0}”",
    open: "Open",
    more: "More for “{0}”",
    takeOut: "Take out of this list",
    takenOut: "“{0}” is no longer in this list",
    makeFirst: "Make your first playlist for videos that belong together.",
  },
  vi: {
    name: "Tên danh sách phát",
    notSaved: "Chưa lưu được. Hãy thử lại nhé.",
    savedTo: "Đã lưu vào “{0}”",
    open: "Mở",
    more: "Tùy chọn cho “{0}”",
    takeOut: "Bỏ khỏi danh sách này",
    takenOut: "Đã bỏ “{0}” khỏi danh sách",
    makeFirst: "Tạo danh sách phát đầu tiên cho những video bạn muốn xem cùng nhau.",
  },
  zh: {
    name: "播放列表名称",
    notSaved: "没能保存，请再试一次。",
    savedTo: "已保存到“{0}”",
    open: "打开",
    more: "“{0}”的更多操作",
    takeOut: "从这个列表中移出",
    takenOut: "“{0}”已移出列表",
    makeFirst: "把想一起看的视频放进你的第一个播放列表。",
  },
});
