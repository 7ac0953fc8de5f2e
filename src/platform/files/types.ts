export interface DownloadOptions {
  headers?: Record<string, string>;
  /** `totalBytes` is missing when the server does not tell. */
  onProgress?(writtenBytes: number, totalBytes?: number): void;
  signal?: AbortSignal;
}

/**
 * Paths begin with "documents/" (kept until deleted) or "cache/" (which the system may empty), and stay valid
 * when the app is updated, unlike full addresses. What reads a file also takes the full address of one from
 * elsewhere, such as a picked photo.
 */
export interface Files {
  /** Whether there is a file or a folder. */
  exists(path: string): Promise<boolean>;
  getSize(path: string): Promise<number>;
  readText(path: string): Promise<string>;
  readBytes(path: string): Promise<Uint8Array<ArrayBuffer>>;
  readBase64(path: string): Promise<string>;
  /** Replaces the file whole, or leaves the old one; creates missing folders. */
  write(path: string, content: string | Uint8Array<ArrayBuffer>): Promise<void>;
  /** The names of the files and folders in a folder, sorted; none when it is missing. */
  list(folder: string): Promise<string[]>;
  /** Moves a file, replacing what is at `to`. */
  move(from: string, to: string): Promise<void>;
  /** Copies a file, replacing what is at `to`. However large it is, it takes no memory. */
  copy(from: string, to: string): Promise<void>;
  /** Makes one file of several, in their order. They stay. */
  join(parts: readonly string[], path: string): Promise<void>;
  /** Deletes a file, or a folder with all in it. A missing one is no error. */
  delete(path: string): Promise<void>;
  /** The file appears at `path` only when it is complete. */
  download(url: string, path: string, options?: DownloadOptions): Promise<void>;
  /** An address that images, players and document views can open, valid for this run of the app. */
  getUri(path: string): Promise<string>;
}
