/** Outside of brackets. */
const SEPARATORS = /[,;/\n，、；،؛](?![^(（]*[)）])/;

/** The senses that a meaning lists: "bắt đầu, khởi sự (việc gì)" has two. */
export const splitSenses = (meaning: string): string[] => meaning.split(SEPARATORS);
