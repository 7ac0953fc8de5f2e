export interface PickedDocument {
  name: string;
  /** A full address, which `files` can read. */
  uri: string;
}

export interface DocumentReadingOptions {
  /** At most once a frame. */
  onProgress?(share: number): void;
  /** Ends the reading early: it then rejects. */
  signal?: AbortSignal;
}

export interface Documents {
  /** Lets the learner choose a PDF; nothing when they turn back. */
  pick(): Promise<PickedDocument | undefined>;
  /** The text of a PDF at a path of `files`, in the lines of its pages, which form feeds part. Empty when the pages are only pictures. `isLocked` knows one that needs a password by the failure. */
  getText(path: string, options?: DocumentReadingOptions): Promise<string>;
}
