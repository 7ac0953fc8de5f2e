import { compareText } from "@/core/text/compareText";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import { files } from "@/platform/files";

/** Whether a stored translation of the first text serves the second: case and punctuation don't matter. */
export function compareTextShadow(stored: string, sought: string): boolean {
  const words = removeSpecialCharacters(sought, true);
  return words ? words === removeSpecialCharacters(stored, true) : compareText(stored, sought);
}

interface ReadyTranslation {
  sourceText?: string;
  transText?: string;
}

/** Finds sentences in a downloaded table of ready translations. */
export class LocalesTranslateModel {
  private db: readonly ReadyTranslation[] = [];
  private currentIdDb = "";

  /** `path` is relative to the documents folder. The table loaded before stays when this one cannot be read. */
  async checkAndOpenLocalesTranslate(path: string, id: string): Promise<boolean> {
    const file = `documents/${path}`;
    if (!(await files.exists(file))) return false;
    if (this.db.length > 0 && this.currentIdDb === id) return true;
    try {
      const { default: Papa } = await import("papaparse");
      const { data } = Papa.parse<ReadyTranslation>(await files.readText(file), {
        header: true,
        delimiter: ",",
        skipEmptyLines: true,
      });
      this.db = data;
      this.currentIdDb = id;
      return true;
    } catch {
      return false;
    }
  }

  close(id: string): void {
    if (this.currentIdDb !== id) return;
    this.db = [];
    this.currentIdDb = "";
  }

  transText(text: string): string {
    return this.db.find(({ sourceText = "" }) => compareTextShadow(sourceText, text))?.transText ?? "";
  }
}
