/** Titles are stored encoded; a malformed one is shown as it stands. */
export const decodeURICustom = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
