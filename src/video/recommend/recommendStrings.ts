import { defineStrings } from "@/core/strings/defineStrings";

export const recommendStrings = defineStrings({
  en: {
    noneRecommended: "There are no new videos for you yet. Look again tomorrow.",
    searchHost: "Search YouTube or paste a link",
    searchHint: "Find any video, and read along in two languages.",
    subtitleLanguage: "Subtitle language",
    anyLanguage: "Any language",
    subtitles: "Subtitles",
    checked: "Written by people",
    automatic: "Automatic",
  },
  vi: {
    noneRecommended: "Chưa có video mới cho bạn. Mai xem lại nhé.",
    searchHost: "Tìm trên YouTube hoặc dán liên kết",
    searchHint: "Tìm bất kỳ video nào và đọc theo bằng hai ngôn ngữ.",
    subtitleLanguage: "Ngôn ngữ phụ đề",
    anyLanguage: "Mọi ngôn ngữ",
    subtitles: "Phụ đề",
    checked: "Do người viết",
    automatic: "Tự động",
  },
  zh: {
    noneRecommended: "暂时没有为你推荐的新视频，明天再来看看。",
    searchHost: "搜索 YouTube 或粘贴链接",
    searchHint: "找到任何视频，用两种语言跟读。",
    subtitleLanguage: "字幕语言",
    anyLanguage: "任何语言",
    subtitles: "字幕",
    checked: "人工编写",
    automatic: "自动生成",
  },
});
