/** Square brackets mark the word in stored examples. */
export const removeBracketAll = (text: string): string => text.replace(/[[\]]/g, "");
