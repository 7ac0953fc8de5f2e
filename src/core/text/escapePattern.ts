/** A pattern that matches just this text. A hyphen stays as it is: the `u` flag forbids escaping it. */
export const escapePattern = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
