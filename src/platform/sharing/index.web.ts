import type { Sharing } from "./types";

export const sharing = {
  async share({ message, url, title }) {
    // Some desktop browsers have no sheet: what is copied can be pasted anywhere.
    if (!navigator.share) {
      await navigator.clipboard.writeText([message, url].filter(Boolean).join("\n"));
      return { app: "clipboard" };
    }
    try {
      await navigator.share({ text: message, url, title });
      return {};
    } catch (failure) {
      if (failure instanceof DOMException && failure.name === "AbortError") return null;
      throw failure;
    }
  },
} satisfies Sharing;
