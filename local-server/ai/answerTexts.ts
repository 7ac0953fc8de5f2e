import type { TranslatedText } from "../translation/readTexts";

/** What the assistant says by itself when only the dictionary stands behind it. */
export const answerTexts = {
  example: { en: "Example:", vi: "Ví dụ:", zh: "例句：" },
  examples: { en: "Examples:", vi: "Các ví dụ:", zh: "例句有：" },
  forms: { en: "Forms:", vi: "Các dạng:", zh: "词形变化：" },
  similar: { en: "Words of like meaning:", vi: "Từ gần nghĩa:", zh: "近义词：" },
  noForms: {
    en: "This word has no other forms.",
    vi: "Từ này không có dạng nào khác.",
    zh: "这个词没有其他形式。",
  },
  noSimilar: {
    en: "The dictionary has no word of like meaning.",
    vi: "Từ điển không có từ nào gần nghĩa.",
    zh: "词典里没有近义词。",
  },
  /** Nothing that the dictionary could help with was asked. */
  help: {
    en: "I answer from a dictionary. Ask me about a word or a phrase: what it means, how it is used, its forms, or words like it. Put it in quotation marks, for example “get along”.",
    vi: "Mình trả lời dựa trên từ điển. Bạn hãy hỏi về một từ hoặc cụm từ: nghĩa, cách dùng, các dạng hay từ gần nghĩa. Nhớ đặt nó trong dấu ngoặc kép, ví dụ “get along”.",
    zh: "我是根据词典来回答的。你可以问一个单词或短语的意思、用法、词形变化或近义词。请给它加上引号，比如“get along”。",
  },
  /** The language model has failed. */
  fallback: {
    en: "This is from the dictionary: the AI can't be reached right now.",
    vi: "Đây là câu trả lời từ từ điển, vì hiện chưa kết nối được với AI.",
    zh: "以上内容来自词典，因为暂时连不上 AI。",
  },
} satisfies Record<string, TranslatedText>;
