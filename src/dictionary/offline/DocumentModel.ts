import { baseConstants } from "@/core/config/baseConstants";
import type { DatabaseHandle } from "@/platform/database/types";
import { files } from "@/platform/files";
import type { DictionaryDocument } from "../documents/DictionaryDocument";
import { nameDicUnZip } from "./offlineFileNames";

const id = baseConstants.generalDicId;
const generalDictionaryPath = `${nameDicUnZip(id)}/${id}.db`;

/** Finds words in the general dictionary on the device. */
export class DocumentModel {
  private opening: Promise<void> | undefined;

  constructor(private readonly db: DatabaseHandle) {}

  async getDocument(text: string): Promise<DictionaryDocument | null> {
    if (!(await files.exists(`documents/${generalDictionaryPath}`))) return null;
    this.opening ??= this.db.openFileDownLoad(generalDictionaryPath, `${id}DB`).catch((failure) => {
      this.opening = undefined;
      throw failure;
    });
    await this.opening;
    const query = "SELECT body FROM document WHERE _id IN (?, ?) LIMIT 1";
    const word = text.trim();
    const { rows } = await this.db.executeSql<{ body: string }>(query, [word, word.toLowerCase()]);
    return rows[0] ? JSON.parse(rows[0].body) : null;
  }
}
