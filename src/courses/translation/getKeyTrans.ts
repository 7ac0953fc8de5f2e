/** The key of a translation of the text into the language. It is stored: changing it would lose the cache. */
export const getKeyTrans = (text: string, languageCode: string): string => `${languageCode}:${text}`;
