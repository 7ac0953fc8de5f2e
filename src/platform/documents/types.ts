export interface PickedDocument {
  name: string;
  /** A full address, which `files` can read. */
  uri: string;
}

export interface Documents {
  /** Lets the learner choose a PDF; nothing when they turn back. */
  pick(): Promise<PickedDocument | undefined>;
  /** The text of a PDF at a path of `files`, in the lines of its pages. Empty when the pages are only pictures. */
  getText(path: string, onProgress?: (share: number) => void): Promise<string>;
}
