/*
 * A failed read counts as no text, while a refused write rejects.
 */
import { getStringAsync, setStringAsync } from "expo-clipboard";
import type { Clipboard } from "./types";

export const clipboard = {
  getText: () => getStringAsync().catch(() => ""),
  async setText(text) {
    if (!(await setStringAsync(text))) throw new Error("The text was not copied");
  },
} satisfies Clipboard;
