/** The address of a dictionary's page for a word. */
export const fillTemplate = (template: string, word: string, languageCode: string): string =>
  template.replace("__WORD__", () => encodeURIComponent(word)).replace("__LANG__", () => languageCode);
