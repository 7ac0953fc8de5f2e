/*
 * Looks a text up in a downloaded database under several spellings at once. The first lookup opens
 * the database, and calls that overlap wait on one shared promise instead of opening it twice. A
 * single query then asks for all candidate spellings, and the best row is picked in memory.
 * Closing forgets the promise, so the next lookup checks for the file again.
 */
import { baseConstants } from "@/core/config/baseConstants";
import type { DatabaseHandle } from "@/platform/database/types";
import { files } from "@/platform/files";
import { nameDicUnZip } from "@/state/download/offlineFileNames";
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import { getOtherSpellings } from "../getOtherSpellings";
import { getPossibleBases } from "../getPossibleBases";

const id = baseConstants.generalDicId;
const generalDictionaryPath = `${nameDicUnZip(id)}/${id}.db`;

/** Finds words, by any of their forms, in the general dictionary on the device. */
export class DocumentModel {
  private opening: Promise<void> | undefined;

  constructor(private readonly db: DatabaseHandle) {}

  /** False when the dictionary is not on the device. */
  async open(): Promise<boolean> {
    if (!this.opening && !(await files.exists(`documents/${generalDictionaryPath}`))) return false;
    // A failed open clears the promise so that a later call can try again, while those already
    // waiting still get the error.
    this.opening ??= this.db.openFileDownLoad(generalDictionaryPath, `${id}DB`).catch((failure) => {
      this.opening = undefined;
      throw failure;
    });
    await this.opening;
    return true;
  }

  close(): Promise<void> {
    this.opening = undefined;
    return this.db.close();
  }

  async getDocument(text: string): Promise<DictionaryDocument | null> {
    if (!(await this.open())) return null;
    const word = text.trim().replace(/’/g, "'");
    const small = word.toLowerCase();
    const others = getOtherSpellings(small);
    const spellings = [word, small, ...others, ...[small, ...others].flatMap(getPossibleBases)];
    const query = `SELECT _id, body FROM document WHERE _id IN (${spellings.map(() => "?").join(", ")})`;
    const { rows } = await this.db.executeSql<{ _id: string; body: string }>(query, spellings);
    // The query returns rows in no useful order, so the place in `spellings` ranks them: for
    // "Polish", a row "Polish" (0) beats "polish" (1).
    const [row] = [...rows].sort((a, b) => spellings.indexOf(a._id) - spellings.indexOf(b._id));
    return row ? JSON.parse(row.body) : null;
  }
}
