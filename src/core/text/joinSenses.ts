const HAN = /\p{Script=Han}/u;

/** Lists the senses of a meaning, with the comma of their own script. */
export const joinSenses = (senses: readonly string[]): string => join(senses, ", ", "，");

export const joinMeanings = (meanings: readonly string[]): string => join(meanings, "; ", "；");

const join = (texts: readonly string[], sign: string, chineseSign: string) =>
  texts.join(texts.some((text) => HAN.test(text)) ? chineseSign : sign);
