import { DefinitionExtraFieldDetails, type DefinitionExtraFieldKey } from "./DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser } from "./DefinitionExtraFieldParser";
import { type FieldValues, readFieldValues, writeFieldValues } from "./fieldValues";

const parser = new DefinitionExtraFieldParser();

/** Where a sentence was met. The three belong together: by their places in the lists they make a link. */
const ORIGIN: readonly DefinitionExtraFieldKey[] = ["sourceUrl", "startTime", "endTime"];
const SENTENCES: readonly DefinitionExtraFieldKey[] = ["example", "context"];

type Values = FieldValues<DefinitionExtraFieldKey>;

/** A stored meaning that was added once more, with the examples, notes and pictures that it lacks. */
export function joinMeaning(stored: string, added: string, plainMeaning?: string): string {
  const { plainText, values } = read(stored);
  const { values: more } = read(added);
  const listNew = (key: DefinitionExtraFieldKey) =>
    more[key].filter((value) => value && !values[key].includes(value));
  const takesOrigin =
    values.sourceUrl.length === 0 ||
    (SENTENCES.some((key) => listNew(key).length > 0) && isTimed(values) === isTimed(more));
  const joined = { ...values };
  for (const [key, { hide }] of DefinitionExtraFieldDetails) {
    // Which app wrote a meaning tells the learner nothing new.
    if (key === "platForm") continue;
    const fresh = ORIGIN.includes(key)
      ? more[key].filter(() => takesOrigin)
      : hide && values[key].length > 0
        ? []
        : listNew(key);
    if (fresh.length > 0) joined[key] = [...values[key].filter(Boolean), ...fresh];
  }
  const text = plainMeaning ?? plainText;
  const isSame =
    text === plainText &&
    Object.keys(joined).every((key) => joined[key as keyof Values] === values[key as keyof Values]);
  return isSame ? stored : writeFieldValues(text, DefinitionExtraFieldDetails, joined);
}

const isTimed = ({ sourceUrl, startTime }: Values) => startTime.length === sourceUrl.length;

function read(text: string) {
  const { plainText, extraFields } = parser.split(text);
  return { plainText, values: readFieldValues(text, DefinitionExtraFieldDetails, extraFields) };
}
