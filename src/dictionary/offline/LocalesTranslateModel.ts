import type { ParseResult, Parser } from "papaparse";
import { files } from "@/platform/files";
import { packTexts, unpackTexts } from "../translation/packTexts";
import { SentenceTable } from "../translation/SentenceTable";

interface ReadyTranslation {
  sourceText?: string;
  transText?: string;
}

/** In letters. Between two pieces a phone can draw, and hear the learner. */
const PIECE = 20_000;

async function readTable(file: string): Promise<SentenceTable> {
  const [{ default: Papa }, content] = await Promise.all([import("papaparse"), files.readText(file)]);
  const table = new SentenceTable();
  await new Promise<void>((resolve) => {
    Papa.parse<ReadyTranslation>(content, {
      header: true,
      delimiter: ",",
      skipEmptyLines: true,
      chunkSize: PIECE,
      chunk: ({ data }: ParseResult<ReadyTranslation>, parser: Parser) => {
        for (const { sourceText, transText } of data)
          if (sourceText && transText) table.add(sourceText, transText);
        parser.pause();
        setTimeout(parser.resume);
      },
      complete: () => resolve(),
    });
  });
  return table;
}

/** Finds sentences in a downloaded table of ready translations. */
export class LocalesTranslateModel {
  private db: SentenceTable | undefined;
  private currentIdDb = "";

  /** `path` is relative to the documents folder. The table loaded before stays when this one cannot be read. */
  async checkAndOpenLocalesTranslate(path: string, id: string): Promise<boolean> {
    const file = `documents/${path}`;
    if (!(await files.exists(file))) return false;
    if (this.db && this.currentIdDb === id) return true;
    try {
      this.db = await readTable(file);
      this.currentIdDb = id;
      return true;
    } catch {
      return false;
    }
  }

  close(id: string): void {
    if (this.currentIdDb !== id) return;
    this.db = undefined;
    this.currentIdDb = "";
  }

  /** Of texts that are asked for together, those that the table lacks stay empty. */
  transText(text: string): string {
    const found = unpackTexts(text).map((piece) => this.db?.translate(piece) ?? "");
    return found.some(Boolean) ? packTexts(found) : "";
  }
}
