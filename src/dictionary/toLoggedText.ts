const MAX_LENGTH = 100;

/** What statistics may know of a looked-up text, which can be a paragraph of the learner's own. */
export const toLoggedText = (text: string): string => Array.from(text).slice(0, MAX_LENGTH).join("");
