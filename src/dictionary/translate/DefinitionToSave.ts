import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import { withPlatform } from "@/state/terms/withPlatform";

/** The place in a video where the learner met a word. */
export interface DefinitionOrigin {
  sourceUrl?: string;
  startTime?: string;
  endTime?: string;
  context?: string;
}

/** A meaning on its way into the word book, from whichever look-up. */
export interface DefinitionToSave extends DefinitionOrigin {
  definition: string;
  /** The word that it explains; without one, the text that was looked up. */
  term?: string;
  example?: string;
  /** The meaning in the language of the term. */
  note?: string;
  /** The word class as the dictionary names it, or "slang". */
  pos?: string;
  /** How the term sounds with this meaning, where that is known. */
  pronunciation?: string;
}

/**
 * The text that is stored for the meaning.
 * @param lines just these, in this order and also when empty; only an empty context is left out
 */
export function writeDefinition(
  { definition, term, pronunciation, ...given }: DefinitionToSave,
  lines?: readonly DefinitionExtraFieldKey[],
): string {
  const { example = "", context, pos } = given;
  const fields: Record<string, string | undefined> = {
    ...given,
    example,
    context: context && context !== example ? context : undefined,
    pos: pos || undefined,
  };
  if (lines)
    return writeLines(toFieldText(definition), lines, {
      pos: "",
      sourceUrl: "",
      ...given,
      example,
      context: context || undefined,
      platForm: "app",
    });
  const meaning = withPlatform(toFieldText(definition));
  return writeExtraFields(meaning, DefinitionExtraFieldDetails, (key) => fields[key]);
}

function writeLines(
  meaning: string,
  lines: readonly DefinitionExtraFieldKey[],
  fields: Record<string, string | undefined>,
): string {
  const details = [...DefinitionExtraFieldDetails].filter(([key]) => lines.includes(key));
  details.sort(([first], [second]) => lines.indexOf(first) - lines.indexOf(second));
  return writeExtraFields(meaning, new Map(details), (key) => fields[key]);
}
