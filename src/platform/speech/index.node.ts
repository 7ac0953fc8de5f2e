import type { Speech, Voice } from "./types";

const said: string[] = [];
const usedVoices: (string | undefined)[] = [];
const languages = ["en", "vi"];

async function getVoices(languageCode: string): Promise<Voice[]> {
  const language = languageCode.split("-")[0] ?? "";
  if (!languages.includes(language)) return [];
  return ["Ann", "Ben"].map((name) => ({ id: `${language}.${name}`, name, languageCode: language }));
}

/** What was said and with which voices, for tests to look at; `languages` are those that the device can speak. */
export const speech = {
  said,
  usedVoices,
  languages,
  getVoices,
  canSpeak: async (languageCode) => (await getVoices(languageCode)).length > 0,
  async speak(text, _languageCode, { voice, onStart } = {}) {
    onStart?.();
    said.push(text);
    usedVoices.push(voice);
  },
  stop: async () => {},
} satisfies Speech & { said: string[]; usedVoices: (string | undefined)[]; languages: string[] };
