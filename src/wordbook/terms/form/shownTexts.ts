import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import type { ExtraFieldParser } from "@/database/extra-fields/ExtraFieldParser";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

/** The text without what stands between these places, nor the line break in front of it. */
const cut = (text: string, start: number, end: number): string =>
  text.slice(0, text[start - 1] === "\n" ? start - 1 : start) + text.slice(end);

/**
 * For a learner who edits a whole text: it is shown without the fields that the app keeps in it for itself, and
 * without pictures, which are drawn beside it.
 */
function createShownText<Key extends string>(parser: ExtraFieldParser<Key>) {
  const findPictures = (text: string) =>
    parser.findRightFields(text).filter(({ key, values }) => key === "image" && values?.[0]);
  const part = (text: string) => {
    let shown = text;
    const hidden: string[] = [];
    const pictures = new Set(findPictures(text).map(({ start }) => start));
    for (const { key, start, end } of parser.findRightFields(text)) {
      if (!pictures.has(start) && !parser.extraFieldDetails.get(key)?.hideEdit) continue;
      hidden.unshift(text.slice(start, end));
      shown = cut(shown, start, end);
    }
    return { shown, hidden };
  };
  return {
    read: (text: string): string => part(text).shown,
    /** The text that is shown as this one. */
    write: (text: string, shown: string): string => [shown, ...part(text).hidden].join("\n"),
    /** Their addresses, in the order of the text. */
    listPictures: (text: string): string[] =>
      findPictures(text)
        .map(({ values }) => values?.[0] ?? "")
        .reverse(),
    removePicture(text: string, address: string): string {
      const picture = findPictures(text).find(({ values }) => values?.[0] === address);
      return picture ? cut(text, picture.start, picture.end) : text;
    },
  };
}

export const shownTerm = createShownText(new VocabularyExtraFieldParser());
export const shownMeaning = createShownText(new DefinitionExtraFieldParser());
