const SEPARATOR = "\n##";

/** Several texts as one, to have them translated with one request. */
export const packTexts = (texts: readonly string[]): string => texts.join(SEPARATOR);

/** The texts of a joined one, or of its translation. A heading of Markdown has a space behind its signs. */
export const unpackTexts = (text: string): string[] => text.split(/\n##(?!\s)/);
