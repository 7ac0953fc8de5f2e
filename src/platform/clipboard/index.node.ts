/*
 * Keeps the copied text in a variable of the module.
 */
import type { Clipboard } from "./types";

let content = "";

export const clipboard = {
  getText: async () => content,
  async setText(text) {
    content = text;
  },
} satisfies Clipboard;
