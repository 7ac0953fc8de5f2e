import { files } from "../files/index.node";
import type { Documents, PickedDocument } from "./types";

export type { PickedDocument } from "./types";

let next: PickedDocument | undefined;

/** In tests a document is a plain text, and no document when it begins with "broken", or with "locked". */
export const documents = {
  pick: async () => next,
  async getText(path, _options?) {
    const text = await files.readText(path);
    if (text.startsWith("broken")) throw new Error("This is no document.");
    if (text.startsWith("locked")) throw new Error("PasswordException: No password given");
    return text;
  },
  setNext(document: PickedDocument | undefined) {
    next = document;
  },
} satisfies Documents & { setNext(document: PickedDocument | undefined): void };

export const DocumentTextReader = () => null;
