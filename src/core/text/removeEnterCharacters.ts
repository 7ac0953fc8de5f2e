/**
 * Puts one space for each line break, counting \r\n as one.
 */
export const removeEnterCharacters = (text: string): string => text.replace(/\r\n|[\r\n\u2028\u2029]/g, " ");
