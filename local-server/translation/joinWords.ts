/** Several words for the same, as the language lists them. */
export const joinWords = (words: readonly string[], languageCode: string): string =>
  words.join(languageCode === "zh" ? "，" : ", ");
