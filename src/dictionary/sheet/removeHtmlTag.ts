const UNSEEN = /<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)|<!--[\s\S]*?(?:-->|$)/gi;
const LINE_END = /<(?:br|\/(?:p|div|li|tr|h[1-6]))\b[^>]*>/gi;
const TAG = /<\/?[a-z][^>]*>/gi;

/** What a reader sees of an HTML text, on one line. */
export const removeHtmlTag = (text: string): string =>
  text.replace(UNSEEN, "").replace(LINE_END, " ").replace(TAG, "").trim();
