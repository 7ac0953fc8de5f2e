import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import type { ExtraFieldParser } from "@/database/extra-fields/ExtraFieldParser";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

/** For a learner who edits a whole text: it is shown without the fields that the app keeps in it for itself. */
function createShownText<Key extends string>(parser: ExtraFieldParser<Key>) {
  const part = (text: string) => {
    let shown = text;
    const hidden: string[] = [];
    for (const { key, start, end } of parser.findRightFields(text)) {
      if (!parser.extraFieldDetails.get(key)?.hideEdit) continue;
      hidden.unshift(text.slice(start, end));
      // With the line break in front of it.
      shown = shown.slice(0, text[start - 1] === "\n" ? start - 1 : start) + shown.slice(end);
    }
    return { shown, hidden };
  };
  return {
    read: (text: string): string => part(text).shown,
    /** The text that is shown as this one. */
    write: (text: string, shown: string): string => [shown, ...part(text).hidden].join("\n"),
  };
}

export const shownTerm = createShownText(new VocabularyExtraFieldParser());
export const shownMeaning = createShownText(new DefinitionExtraFieldParser());
