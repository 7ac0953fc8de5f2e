import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { holdsMeaning } from "@/core/text/holdsMeaning";
import { splitSenses } from "@/core/text/splitSenses";
import { random } from "@/platform/random";
import { DefinitionExtraFieldParser } from "../extra-fields/DefinitionExtraFieldParser";
import { joinMeaning } from "../extra-fields/joinMeaning";
import { addFields } from "../extra-fields/mergeTexts";
import { VocabularyExtraFieldParser } from "../extra-fields/VocabularyExtraFieldParser";
import { toStatuses } from "../queries/terms";
import type { Vocabulary } from "./completeTerms";
import type { VocabularyChange } from "./writeTerms";

type Definition = Vocabulary["definitions"][number];

const termParser = new VocabularyExtraFieldParser();
const meaningParser = new DefinitionExtraFieldParser();
const getPlain = ({ meaning }: Pick<Definition, "meaning">) => meaningParser.parse(meaning).plainMeaning;

/**
 * The change that gives a stored term what it lacks of the same term, which was added once more, and makes one that
 * was put away active again. `opened` is the text with which a form began: whatever differs from it the learner wrote.
 */
export function joinTerms(stored: Vocabulary, added: Vocabulary, opened?: string) {
  const texts = { stored: stored.vocabularyText, added: added.vocabularyText, opened };
  const vocabularyText = addFields(termParser, texts);
  const { category } = added;
  return {
    vocabularyId: stored.vocabularyId,
    definitions: joinDefinitions(stored.definitions, added.definitions),
    ...(vocabularyText !== stored.vocabularyText && { vocabularyText }),
    ...(category && category.categoryName !== stored.category?.categoryName && { category }),
    ...(!toStatuses(VocabularyStatus.ACTIVE).includes(stored.vocabularyStatus) && {
      vocabularyStatus: VocabularyStatus.ACTIVE,
    }),
  } satisfies VocabularyChange;
}

/** The meanings that change or come. A known one only gets what is new of it. */
function joinDefinitions(stored: readonly Definition[], added: readonly Definition[]) {
  const known = stored.filter(({ definitionStatus }) => definitionStatus === DefinitionStatus.ACTIVE);
  const changes = new Map<string, NonNullable<VocabularyChange["definitions"]>[number]>();
  for (const definition of added) {
    const meaning = getPlain(definition);
    const isKnown = holdsMeaning(known.map(getPlain), meaning);
    const home = known.findIndex((other) =>
      isKnown
        ? splitSenses(meaning).some((sense) => holdsMeaning([getPlain(other)], sense))
        : holdsMeaning([meaning], getPlain(other)),
    );
    const other = known[home];
    if (!other) {
      const fresh = { ...definition, definitionId: random.uuid() };
      known.push(fresh);
      changes.set(fresh.definitionId, fresh);
      continue;
    }
    const joined = joinMeaning(other.meaning, definition.meaning, isKnown ? undefined : meaning);
    if (joined === other.meaning) continue;
    const { definitionId } = other;
    known[home] = { ...other, meaning: joined };
    changes.set(definitionId, {
      ...changes.get(definitionId),
      definitionId,
      meaning: joined,
      updatedAt: new Date(),
    });
  }
  return [...changes.values()];
}
