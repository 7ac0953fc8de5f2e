/** Whether a document could not be read because it opens only with a password. From a web view comes but the message. */
export const isLocked = (failure: unknown): boolean => /\bPasswordException\b/.test(String(failure));
