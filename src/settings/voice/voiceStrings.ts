/*
 * Texts of the two voice screens. The keys all, high and medium equal values of TypeVoice, because
 * the screens look up names by type, so the two have to be renamed together. There is no key for
 * low; SelectVoiceScreen uses its general title for that group.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const voiceStrings = defineStrings({
  en: {
    automaticText: "Tovi picks the voice.",
    noVoices: "This device has no voice of its own for this language. Tovi reads aloud online.",
    all: "Everything",
    allText: "Reads everything that has no voice of its own below.",
    high: "Words",
    highText: "Says single words, as on cards and in games.",
    medium: "Sentences",
    mediumText: "Reads examples and longer texts.",
  },
  vi: {
    automaticText: "Tovi tự chọn giọng.",
    noVoices: "Máy này chưa có giọng cho ngôn ngữ này. Tovi sẽ đọc qua mạng.",
    all: "Tất cả",
    allText: "Đọc mọi thứ chưa có giọng riêng ở dưới.",
    high: "Từ",
    highText: "Đọc từng từ, như trên thẻ và trong trò chơi.",
    medium: "Câu",
    mediumText: "Đọc ví dụ và các đoạn dài hơn.",
  },
  zh: {
    automaticText: "由 Tovi 选择语音。",
    noVoices: "本设备没有这种语言的语音，Tovi 会在线朗读。",
    all: "全部",
    allText: "下面没有单独设置语音的内容，都用它来读。",
    high: "单词",
    highText: "读单个词，例如卡片和游戏里的词。",
    medium: "句子",
    mediumText: "读例句和较长的文字。",
  },
});
