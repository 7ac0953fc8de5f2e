/*
 * Holds the texts for recommended videos, for the search and for its subtitle filter, in English,
 * Vietnamese and Chinese.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The three languages have the same nine keys, so a new text needs an entry in each. The filter
 * screens show checked for SubType.tovi and automatic for SubType.youtube, so these two describe
 * who wrote the subtitles.
 */
export const recommendStrings = defineStrings({
  en: {
    noneRecommended: "There are no new videos for you yet. Look again tomorrow.",
    searchHost: "Search YouTube",
    searchHint: "Find any video, or paste its link.",
    filter: "Choose subtitles and length",
    subtitleLanguage: "Subtitle language",
    anyLanguage: "Any language",
    subtitles: "Subtitles",
    checked: "Written by people",
    automatic: "Automatic",
  },
  vi: {
    noneRecommended: "Chưa có video mới cho bạn. Mai bạn ghé lại nhé.",
    searchHost: "Tìm trên YouTube",
    searchHint: "Tìm video bất kỳ, hoặc dán liên kết.",
    filter: "Chọn phụ đề và độ dài",
    subtitleLanguage: "Ngôn ngữ phụ đề",
    anyLanguage: "Mọi ngôn ngữ",
    subtitles: "Phụ đề",
    checked: "Do con người viết",
    automatic: "Tự động",
  },
  zh: {
    noneRecommended: "暂时没有为你推荐的新视频，明天再来看看。",
    searchHost: "搜索 YouTube",
    searchHint: "搜索视频，或粘贴视频链接。",
    filter: "选择字幕和时长",
    subtitleLanguage: "字幕语言",
    anyLanguage: "不限语言",
    subtitles: "字幕",
    checked: "人工编写",
    automatic: "自动生成",
  },
});
