/** Browsers cut words themselves: pages need not carry the models that phones cut them with. */
const createParser = (language: string) => () => {
  const segmenter = new Intl.Segmenter(language, { granularity: "word" });
  return { parse: (text: string) => [...segmenter.segment(text)].map(({ segment }) => segment) };
};

export const loadDefaultJapaneseParser = createParser("ja");
export const loadDefaultSimplifiedChineseParser = createParser("zh");
export const loadDefaultThaiParser = createParser("th");
