import type { WordForms } from "../translation/FullTranslation";

export type FormLabel = "Plural" | "3rd person singular" | "Past" | "Past participle" | "Present participle";

export interface FormGroup {
  type: "Form" | "Tense";
  values: { type: FormLabel; value: string }[];
}

/** The forms of a word as rows: the plural of a noun, the tenses of a verb. */
export function convertToGrammarData1(forms: WordForms): FormGroup[] {
  const { word_pl, word_third, word_past, word_done, word_ing } = forms;
  const isVerb = Boolean(word_third || word_past || word_done || word_ing);
  // A verb's third person can stand in the plural's place, but "men" is not that of "to man".
  const third = isVerb ? word_third || word_pl : "";
  const toGroup = (type: FormGroup["type"], rows: [FormLabel, string | null | undefined][]) => ({
    type,
    values: rows.flatMap(([label, value]) => (value ? { type: label, value } : [])),
  });
  return [
    toGroup("Form", [["Plural", word_pl === third ? "" : word_pl]]),
    toGroup("Tense", [
      ["3rd person singular", third],
      ["Past", word_past],
      ["Past participle", word_done],
      ["Present participle", word_ing],
    ]),
  ].filter(({ values }) => values.length > 0);
}

/** The label of each form. Of two forms that are spelt alike, the later one gives it. */
export const convertToGrammarData = (forms: WordForms): ReadonlyMap<string, FormLabel> =>
  new Map(
    convertToGrammarData1(forms).flatMap(({ values }) => values.map(({ type, value }) => [value, type])),
  );
