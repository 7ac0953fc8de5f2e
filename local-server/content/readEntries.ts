import { readFileSync } from "node:fs";
import { type TranslatedText, toTexts } from "../translation/readTexts";

interface Entry {
  /** What the heading says; empty when it is missing. */
  get(name: string): string;
  getList(name: string): string[];
  getText(name: string): TranslatedText;
  /** Below the headings. */
  body: string;
}

/** Articles and dialogues stand one after the other in a file, each below headings such as "id: why-cats-sleep". */
export const readEntries = (path: string): Entry[] =>
  readFileSync(path, "utf8")
    .split(/^(?=id: )/m)
    .map((entry) => {
      const [head = ""] = /^(?:[a-z]+: .*\n)+/.exec(entry) ?? [];
      const get = (name: string) => new RegExp(`^${name}: (.*)$`, "m").exec(head)?.[1]?.trim() ?? "";
      return {
        get,
        getList: (name) => get(name).split(", ").filter(Boolean),
        getText: (name) => {
          const [text] = toTexts(get(name));
          if (!text) throw new Error(`${path}: ${get("id")} has no ${name}`);
          return text;
        },
        body: entry.slice(head.length).trim(),
      };
    });
