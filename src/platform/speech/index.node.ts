import type { Speech } from "./types";

const said: string[] = [];
const languages = ["en", "vi"];

/** What was said, for tests to look at; `languages` are those that the device can speak. */
export const speech = {
  said,
  languages,
  canSpeak: async (languageCode) => languages.includes(languageCode.split("-")[0] ?? ""),
  async speak(text, _languageCode, { onStart } = {}) {
    onStart?.();
    said.push(text);
  },
  stop: async () => {},
} satisfies Speech & { said: string[]; languages: string[] };
