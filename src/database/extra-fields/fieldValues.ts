import type { ExtraFieldDetail } from "./ExtraFieldDetail";
import type { ExtraFields } from "./ExtraFieldParser";
import { joinExtraFields } from "./writeExtraFields";

type Details<Key extends string> = ReadonlyMap<Key, ExtraFieldDetail>;

/** Every value of each field, in the order of the text: a definition may have several examples. */
export type FieldValues<Key extends string> = Record<Key, string[]>;

/** Fields that were added without a value are there as an empty text, which the parser passes over. */
export function readFieldValues<Key extends string>(
  text: string,
  details: Details<Key>,
  extraFields: ExtraFields<Key>,
): FieldValues<Key> {
  const values = {} as FieldValues<Key>;
  for (const key of details.keys()) {
    const isEmpty = new RegExp(`\\[${key}:\\s*\\]`).test(text);
    values[key] = [...extraFields[key].map(([value = ""]) => value), ...(isEmpty ? [""] : [])];
  }
  return values;
}

/** The text made of its plain part and all these values. */
export function writeFieldValues<Key extends string>(
  plainText: string,
  details: Details<Key>,
  values: FieldValues<Key>,
): string {
  const most = Math.max(...[...details.keys()].map((key) => values[key].length));
  const rounds = Array.from({ length: most }, (_, round) => round);
  const write = (text: string, side: ExtraFieldDetail["parseDirection"], round: number) =>
    joinExtraFields(
      text,
      new Map([...details].filter(([, { parseDirection }]) => parseDirection === side)),
      (key) => values[key][round],
    );
  // What stands in front is put there from the last to the first.
  const led = rounds.reduceRight((text, round) => write(text, "left", round), plainText);
  return rounds.reduce((text, round) => write(text, "right", round), led);
}
