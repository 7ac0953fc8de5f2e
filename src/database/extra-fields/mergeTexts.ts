import { formatPhonetics } from "@/core/text/formatPhonetics";
import type { ExtraFieldParser } from "./ExtraFieldParser";
import { type FieldValues, readFieldValues, writeFieldValues } from "./fieldValues";

/**
 * The text of a term or a definition after a change that was begun with `base`: what others have made of the stored
 * text meanwhile stays, but where the change is to the same word or field.
 */
export function mergeChange<Key extends string>(
  parser: ExtraFieldParser<Key>,
  { base, changed, stored }: { base: string; changed: string; stored: string },
): string {
  if (stored === base || changed === stored) return changed;
  const [old, own, other] = [read(parser, base), read(parser, changed), read(parser, stored)];
  const values = {} as FieldValues<Key>;
  for (const key of parser.extraFieldDetails.keys())
    values[key] = mergeValues(old.values[key], own.values[key], other.values[key]);
  const { plainText } = own.plainText === old.plainText ? other : own;
  return write(parser, plainText, values);
}

/**
 * A stored text with the fields of the same term, which was added once more: it gets those that it lacks. `opened` is
 * what a form began with. Whatever differs from it the learner wrote, and nothing of that is left out.
 */
export function addFields<Key extends string>(
  parser: ExtraFieldParser<Key>,
  texts: { stored: string; added: string; opened?: string },
): string {
  const { plainText, values } = read(parser, texts.stored);
  const added = read(parser, texts.added).values;
  const offered = read(parser, texts.opened ?? texts.added).values;
  let isChanged = false;
  const said = PHONETICS.flatMap((key) => values[key as Key] ?? []).map(formatPhonetics);
  for (const [key, { hide }] of parser.extraFieldDetails) {
    const isMissing = values[key].length === 0;
    const fresh = added[key].filter(
      (value) =>
        value &&
        !values[key].includes(value) &&
        (isMissing || !(hide || offered[key].includes(value))) &&
        !(PHONETICS.includes(key) && said.includes(formatPhonetics(value))),
    );
    // The order of its meanings names them by ids that they lose.
    if (fresh.length === 0 || key === "orderDefinition") continue;
    // A word has one gender, and shows the first of its pictures.
    const kept = key === "gender" ? [] : values[key];
    values[key] = key === "image" ? [...fresh, ...kept] : [...kept, ...fresh];
    isChanged = true;
  }
  return isChanged ? write(parser, plainText, values) : texts.stored;
}

/** Dictionaries write the same sound into either, between different signs. */
const PHONETICS: readonly string[] = ["ipa", "pronunciation"];

const read = <Key extends string>(parser: ExtraFieldParser<Key>, text: string) => {
  const { plainText, extraFields } = parser.split(text);
  return { plainText, values: readFieldValues(text, parser.extraFieldDetails, extraFields) };
};

/** Without a plain text, a space holds the place in front of the fields. */
const write = <Key extends string>(
  { extraFieldDetails }: ExtraFieldParser<Key>,
  plainText: string,
  values: FieldValues<Key>,
): string => writeFieldValues(plainText || " ", extraFieldDetails, values);

function mergeValues(base: readonly string[], own: readonly string[], other: readonly string[]): string[] {
  if (isSame(base, own)) return [...other];
  if (base.length === own.length && base.length === other.length)
    return own.map((value, place) => (value === base[place] ? other[place]! : value));
  return [
    ...own.filter((value) => !base.includes(value) || other.includes(value)),
    ...other.filter((value) => !base.includes(value) && !own.includes(value)),
  ];
}

const isSame = (first: readonly string[], second: readonly string[]) =>
  first.length === second.length && first.every((value, place) => value === second[place]);
