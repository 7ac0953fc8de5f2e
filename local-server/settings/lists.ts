/*
 * Holds the small fixed lists that the settings service hands out: prompt openings, favourite
 * sites and release notes. The first two are plain data, already in the form they are sent in.
 * Release notes are stored with all their languages, and `getWhatsNew` flattens them to one for
 * each request.
 */
import { getOwn } from "../http/getOwn";

export const promptPrefixes = [
  {
    id: "tutor",
    prefixPrompt:
      "You are a patient English tutor. Answer briefly, in simple words, and correct my mistakes.",
    maxHistory: 6,
  },
  {
    id: "role-play",
    prefixPrompt: "Let us act out a scene in English. Stay in your role and say one thing at a time.",
    maxHistory: 10,
  },
];

const site = (name: string, url: string) => ({ name, url, previewUrl: new URL("/favicon.ico", url).href });

/** By the language that is learned. */
export const favoriteSites: Record<string, ReturnType<typeof site>[]> = {
  en: [
    site("Simple English Wikipedia", "https://simple.wikipedia.org/"),
    site("Project Gutenberg", "https://www.gutenberg.org/"),
    site("NASA", "https://www.nasa.gov/"),
    site("The Conversation", "https://theconversation.com/"),
  ],
};

/**
 * `texts` is keyed by language code. Each release needs an "en" entry, because `getWhatsNew` falls
 * back to it.
 */
interface Release {
  version: string;
  created_at: string;
  texts: Record<string, { type: string; title: string; desc: string }>;
}

/**
 * The newest stands first, and `getWhatsNew` keeps this order, so a new release goes on top.
 */
const releases: Release[] = [
  {
    version: "1.0.0",
    created_at: "2025-05-20T08:00:00.000Z",
    texts: {
      en: {
        type: "New",
        title: "Welcome to Tovi",
        desc: "Save words from anything you read, and review them every day.",
      },
      vi: {
        type: "Mới",
        title: "Chào mừng bạn đến với Tovi",
        desc: "Lưu từ mới khi đọc bất cứ thứ gì và ôn lại mỗi ngày.",
      },
      zh: { type: "新功能", title: "欢迎使用 Tovi", desc: "阅读时随手收藏生词，每天复习一点。" },
    },
  },
  {
    version: "0.9.0",
    created_at: "2025-04-08T08:00:00.000Z",
    texts: {
      en: {
        type: "Videos",
        title: "Two subtitles at once",
        desc: "Watch with English and your own language together, and tap any word to look it up.",
      },
      vi: {
        type: "Video",
        title: "Hai phụ đề cùng lúc",
        desc: "Xem phụ đề tiếng Anh cùng tiếng mẹ đẻ, và chạm vào từ bất kỳ để tra nghĩa.",
      },
      zh: { type: "视频", title: "双语字幕", desc: "同时显示英文和母语字幕，点一下单词就能查词。" },
    },
  },
  {
    version: "0.8.0",
    created_at: "2025-02-25T08:00:00.000Z",
    texts: {
      en: {
        type: "Courses",
        title: "Short lessons for every day",
        desc: "Three courses with games, conversations and a certificate.",
      },
      vi: {
        type: "Khóa học",
        title: "Bài học ngắn cho mỗi ngày",
        desc: "Ba khóa học với trò chơi, hội thoại và chứng chỉ.",
      },
      zh: { type: "课程", title: "每天一节小课", desc: "三门课程，包含游戏、对话和证书。" },
    },
  },
];

export function getWhatsNew(language: string, origin: string): object[] {
  // Only English and Vietnamese have such a page, so "zh" gets its notes in Chinese but a link to
  // the English page.
  const page = `${origin}/help/${language === "vi" ? "vi/" : ""}whats-new`;
  return releases.map(({ texts, ...release }) => {
    // A language without a text of its own, such as "fr", gets the English one.
    const text = getOwn(texts, language) ?? texts.en;
    // `texts` is left out and the chosen text is spread in its place, so `type`, `title` and
    // `desc` stand beside `version`. `content` repeats `desc`, and both address fields hold the
    // same page.
    return { ...release, ...text, url: page, version_url: page, content_type: "text", content: text?.desc };
  });
}
