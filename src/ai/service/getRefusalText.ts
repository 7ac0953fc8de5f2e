/** What the AI service says of a refusal. The status alone tells that it is busy, whatever its text is. */
export const getRefusalText = (status: number, text: string): string =>
  status === 429 ? "Too Many Requests" : text.trim();
