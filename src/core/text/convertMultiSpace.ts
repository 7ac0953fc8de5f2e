/**
 * Tabs and line breaks stay; only runs of plain spaces shrink.
 */
export const convertMultiSpace = (text: string): string => text.replace(/ {2,}/g, " ");
