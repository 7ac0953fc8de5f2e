export type PackedFileName = "phonetic.csv" | "wordMap.csv" | "licences.html";

/** Tables and texts that come with the app. */
export interface PackedFiles {
  readText(name: PackedFileName): Promise<string>;
}
