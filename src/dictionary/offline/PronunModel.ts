import { formatSpecialCharacterApostrophe } from "@/core/text/formatSpecialCharacter";
import { packedFiles } from "@/platform/packed-files";

/** The pronunciations of each word of a text, by the word in capital letters; an empty text for unknown words. */
export type Pronunciations = Readonly<Record<string, readonly string[] | "">>;

/** Knows how English words are pronounced, from a table that comes with the app. */
export class PronunModel {
  private phoneticsObject: ReadonlyMap<string, string> | undefined;
  private loading: Promise<boolean> | undefined;

  /** False when the table cannot be read; the next call tries again. */
  checkAndOpenPronun(): Promise<boolean> {
    this.loading ??= this.load();
    return this.loading;
  }

  /** Lines of a word in capitals, a comma, and its pronunciations between vertical bars. */
  initData(text: string): void {
    const entries = text.split("\n").flatMap((line): [string, string][] => {
      const [word, pronunciations] = line.split(",");
      return word !== undefined && pronunciations !== undefined ? [[word, pronunciations]] : [];
    });
    this.phoneticsObject = new Map(entries);
  }

  pronunsText(text: string): Pronunciations {
    const table = this.phoneticsObject;
    if (!table) return {};
    const words = (formatSpecialCharacterApostrophe(text).match(/[\w']+/g) ?? []).filter((word) =>
      /\w/.test(word),
    );
    return Object.fromEntries(
      words.map((word) => {
        const key = word.toUpperCase();
        return [key, table.get(key)?.replaceAll("\r", "").split("|") ?? ""];
      }),
    );
  }

  private async load(): Promise<boolean> {
    try {
      this.initData(await packedFiles.readText("phonetic.csv"));
      return true;
    } catch {
      this.loading = undefined;
      return false;
    }
  }
}
