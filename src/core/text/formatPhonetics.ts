/** Phonetic signs in square brackets. Dictionaries and learners give them bare, in brackets or between slashes. */
export const formatPhonetics = (signs: string): string => `[${signs.trim().replace(/^[[/]|[\]/]$/g, "")}]`;
