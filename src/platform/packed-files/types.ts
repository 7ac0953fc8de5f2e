export type PackedFileName = "phonetic.csv";

/** Tables that come with the app. */
export interface PackedFiles {
  readText(name: PackedFileName): Promise<string>;
}
