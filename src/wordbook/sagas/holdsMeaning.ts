import { compareText } from "@/core/text/compareText";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";

const parser = new DefinitionExtraFieldParser();
// Which app wrote a meaning tells the learner nothing new.
const COMPARED = [...DefinitionExtraFieldDetails.keys()].filter((key) => key !== "platForm");

/** Whether a stored definition says all that another one says. The same meaning with a new example says more. */
export function holdsMeaning(stored: string, added: string): boolean {
  const known = parser.parse(stored);
  const { plainMeaning, extraFields } = parser.parse(added);
  return (
    compareText(known.plainMeaning, plainMeaning) &&
    COMPARED.every((key) => {
      const values = known.extraFields[key].flat();
      // The word class of a stored meaning may stand beside its text.
      if (key === "wordClass" && values.length === 0) return true;
      return extraFields[key].flat().every((value) => values.includes(value));
    })
  );
}
