import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { SavedTerm } from "./SavedTerm";

const parser = new VocabularyExtraFieldParser();
const SEPARATOR = ",";

/** The definitions that the learner has not deleted, in the order that they gave them; newer ones come last. */
export function getShownDefinitions({
  vocabularyText,
  definitions,
}: Pick<SavedTerm, "vocabularyText" | "definitions">): SavedTerm["definitions"] {
  const shown = definitions.filter(({ definitionStatus }) => definitionStatus === DefinitionStatus.ACTIVE);
  // Few terms have an order, and lists read hundreds of them.
  if (!vocabularyText.includes("[orderDefinition:")) return shown;
  const ids = parser.parse(vocabularyText).extraFields.orderDefinition[0]?.[0]?.split(SEPARATOR) ?? [];
  const places = new Map(ids.map((id, place) => [id, place]));
  const getPlace = (id: string) => places.get(id) ?? ids.length;
  return shown.sort((a, b) => getPlace(a.definitionId) - getPlace(b.definitionId));
}

/** The value of the field `orderDefinition` that keeps this order. */
export const toDefinitionOrder = (definitions: readonly { definitionId: string }[]): string =>
  definitions.map(({ definitionId }) => definitionId).join(SEPARATOR);
