import type { TranslatedText } from "../translation/readTexts";

interface PromptChat {
  id: string;
  /** The id of what the assistant is told before it starts. */
  prompt_prefix: string;
  tag: string;
  /** The id of the proficiency level that it suits, or empty for everybody. */
  level: string;
  /** What the learner opens the chat with. */
  prompt: string;
}

/** Only a language model can do this. */
const withModel: [id: string, prefix: string, tag: string, level: string, prompt: string][] = [
  ["cafe", "role-play", "Role play", "1", "You work in a café and I order breakfast."],
  ["my-day", "role-play", "Speaking", "2", "Ask me about my day, in easy words."],
  ["small-talk", "tutor", "Speaking", "3", "How do I start a conversation with a new colleague?"],
  ["job-interview", "role-play", "Role play", "4", "You interview me for a job in a hotel."],
  ["saying-no", "tutor", "Speaking", "5", "How do I say no without being rude?"],
  ["debate", "role-play", "Debate", "6", "Let us debate: should every meeting be half as long?"],
  ["idioms-about-time", "tutor", "Vocabulary", "7", "Teach me three idioms about time."],
  ["correct-a-sentence", "tutor", "Grammar", "", "Help me correct a sentence."],
  ["present-perfect", "tutor", "Grammar", "", "When do I use “I have done” instead of “I did”?"],
  ["say-versus-tell", "tutor", "Vocabulary", "", "What is the difference between “say” and “tell”?"],
  ["way-to-the-station", "role-play", "Role play", "", "I am lost. Show me the way to the station."],
  ["short-story", "role-play", "Listening", "", "Tell me a short story and ask me about it."],
];

/** By level, a word or phrase to ask about. */
const words = ["breakfast", "borrow", "get along", "deadline", "take for granted", "reluctant", "resilient"];

/** The dictionary answers these. */
const withDictionary: (TranslatedText & { id: string; level?: string })[] = [
  ...words.map((word, index) => ({
    id: `meaning-${index + 1}`,
    level: `${index + 1}`,
    en: `What does “${word}” mean?`,
    vi: `“${word}” nghĩa là gì?`,
    zh: `“${word}”是什么意思？`,
  })),
  {
    id: "examples",
    en: "Show me examples with “run”.",
    vi: "Cho tôi xem ví dụ với “run”.",
    zh: "给我看看“run”的例句。",
  },
  {
    id: "similar",
    en: "Which words are like “happy”?",
    vi: "Những từ nào gần nghĩa với “happy”?",
    zh: "“happy”有哪些近义词？",
  },
  {
    id: "forms",
    en: "What are the forms of “write”?",
    vi: "“write” có những dạng nào?",
    zh: "“write”有哪些词形变化？",
  },
];

export const promptTexts: readonly TranslatedText[] = withDictionary;

/** What a chat can begin with. Those for one level come first, for only a few are shown. */
export const getPromptChats = (hasModel: boolean): PromptChat[] =>
  hasModel
    ? withModel.map(([id, prompt_prefix, tag, level, prompt]) => ({ id, prompt_prefix, tag, level, prompt }))
    : withDictionary.map(({ id, level = "", en: prompt }) => ({
        id,
        prompt_prefix: "tutor",
        tag: "Vocabulary",
        level,
        prompt,
      }));
