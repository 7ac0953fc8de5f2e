/** What a page in a web view asks the app for. Everything crosses in base64. */
export interface DocumentSource {
  getSize(): Promise<number>;
  /** The part of the document that begins at this byte. A message with all of it would cost ten times its size. */
  readPart(start: number): Promise<string>;
  /** See `findTable`. */
  readTable(name: string): Promise<string>;
}
