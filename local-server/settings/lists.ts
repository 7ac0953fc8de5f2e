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

export const promptChats = [
  {
    id: "present-perfect",
    prompt: "When do I use “I have done” instead of “I did”?",
    prompt_prefix: "tutor",
    tag: "Grammar",
    level: "B1",
  },
  {
    id: "say-versus-tell",
    prompt: "What is the difference between “say” and “tell”?",
    prompt_prefix: "tutor",
    tag: "Vocabulary",
    level: "A2",
  },
  {
    id: "small-talk",
    prompt: "How do I start a conversation with a new colleague?",
    prompt_prefix: "tutor",
    tag: "Speaking",
    level: "B1",
  },
  {
    id: "cafe",
    prompt: "You work in a café and I order breakfast.",
    prompt_prefix: "role-play",
    tag: "Role play",
    level: "A1",
  },
  {
    id: "job-interview",
    prompt: "You interview me for a job in a hotel.",
    prompt_prefix: "role-play",
    tag: "Role play",
    level: "B2",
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

interface Version {
  version: string;
  created_at: string;
  texts: Record<string, { title: string; desc: string }>;
}

const versions: Version[] = [
  {
    version: "1.0.0",
    created_at: "2025-01-15T08:00:00.000Z",
    texts: {
      en: { title: "Welcome to Tovi", desc: "Save words from anything you read, and review them every day." },
      vi: {
        title: "Chào mừng bạn đến với Tovi",
        desc: "Lưu từ mới khi đọc bất cứ thứ gì và ôn lại mỗi ngày.",
      },
      zh: { title: "欢迎使用 Tovi", desc: "阅读时随手收藏生词，每天复习一点。" },
    },
  },
];

export function getWhatsNew(language: string, origin: string): object[] {
  return versions.map(({ texts, ...version }) => ({
    ...version,
    ...(texts[language] ?? texts.en),
    type: "release",
    url: origin,
    version_url: origin,
    content_type: "text",
    content: (texts[language] ?? texts.en)?.desc,
  }));
}
