import type { ExtraFieldDetail } from "./ExtraFieldDetail";

/** For each field the values of each of its occurrences: `extraFields.image[0]?.[0]` is the first picture. */
export type ExtraFields<Key extends string> = Record<Key, string[][]>;

interface Pass<Key extends string> {
  /** From the right the last character before the fields, from the left the first one after them. */
  stoppedAt: number;
  capturedValues: Map<Key, string[][]>;
}

interface Field<Key extends string> {
  key: Key;
  /** Absent for a field that a learner has not filled in yet. */
  values: string[] | undefined;
}

/** A field with the places of its first character and of the one behind it. */
interface PlacedField<Key extends string> extends Field<Key> {
  start: number;
  end: number;
}

const SEPARATOR = /[\s|]/;

/** Parts the text of a term or a definition into its plain text and its fields. */
export abstract class ExtraFieldParser<Key extends string> {
  constructor(readonly extraFieldDetails: ReadonlyMap<Key, ExtraFieldDetail>) {}

  parseFromRight(text: string, isSingleValue: boolean, keepAsIs: boolean): Pass<Key> {
    const fields = this.findRightFields(text, isSingleValue, keepAsIs);
    const capturedValues = new Map<Key, string[][]>();
    for (const { key, values } of fields)
      if (values) capturedValues.set(key, [values, ...(capturedValues.get(key) ?? [])]);
    return { stoppedAt: (fields.at(-1)?.start ?? text.length) - 1, capturedValues };
  }

  /** The fields behind the plain text, the last one first. */
  findRightFields(text: string, isSingleValue = true, keepAsIs = false): PlacedField<Key>[] {
    const fields: PlacedField<Key>[] = [];
    for (let before = text.length; ; ) {
      let end = before - 1;
      while (end >= 0 && SEPARATOR.test(text[end]!)) end--;
      const found = [findOpening(text, end), findDamagedLine(text, end)]
        .filter((start) => start >= 0)
        .map((start) => ({
          start,
          field: this.readField(text.slice(start + 1, end), "right", isSingleValue, keepAsIs),
        }))
        .find(({ field }) => field);
      if (!found?.field) return fields;
      before = found.start;
      fields.push({ ...found.field, start: found.start, end: end + 1 });
    }
  }

  parseFromLeft(text: string, isSingleValue: boolean, keepAsIs: boolean): Pass<Key> {
    const capturedValues = new Map<Key, string[][]>();
    let stoppedAt = 0;
    while (true) {
      let start = stoppedAt;
      while (start < text.length && SEPARATOR.test(text[start]!)) start++;
      const end = findClosing(text, start);
      const field = end >= 0 && this.readField(text.slice(start + 1, end), "left", isSingleValue, keepAsIs);
      if (!field) return { stoppedAt, capturedValues };
      if (field.values) {
        capturedValues.set(field.key, [...(capturedValues.get(field.key) ?? []), field.values]);
      }
      stoppedAt = end + 1;
    }
  }

  trimWhiteSpacesAndPipes(text: string, keepAsIs: boolean): string {
    return keepAsIs ? text : text.replace(/^[\s|]+|[\s|]+$/g, "");
  }

  split(text: string, keepAsIs = false): { plainText: string; extraFields: ExtraFields<Key> } {
    const right = this.parseFromRight(text, true, keepAsIs);
    const left = this.parseFromLeft(text, true, keepAsIs);
    const extraFields = {} as ExtraFields<Key>;
    for (const key of this.extraFieldDetails.keys()) {
      extraFields[key] = [...(right.capturedValues.get(key) ?? []), ...(left.capturedValues.get(key) ?? [])];
    }
    return {
      plainText: this.trimWhiteSpacesAndPipes(text.slice(left.stoppedAt, right.stoppedAt + 1), keepAsIs),
      extraFields,
    };
  }

  /** Undefined for a bracket that is no field: it belongs to the plain text. */
  private readField(
    innerText: string,
    direction: "left" | "right",
    isSingleValue: boolean,
    keepAsIs: boolean,
  ): Field<Key> | undefined {
    const name = innerText.slice(0, Math.max(innerText.indexOf(":"), 0)) as Key;
    const named = this.extraFieldDetails.get(name);
    if (named) {
      if (named.parseDirection !== direction) return undefined;
      // Bare fields are found with their key too: "[gender: feminine]".
      const text = named.templateName === undefined ? innerText.slice(name.length + 1) : innerText;
      const values = named.parse(text, keepAsIs, isSingleValue);
      return values || !named.stripTemplate(text, false) ? { key: name, values } : undefined;
    }
    for (const [key, detail] of this.extraFieldDetails) {
      if (detail.templateName !== undefined || detail.parseDirection !== direction) continue;
      const values = detail.parse(innerText, keepAsIs, isSingleValue);
      if (values) return { key, values };
    }
    return undefined;
  }
}

/** The bracket that `closing` closes; -1 when it closes none. */
function findOpening(text: string, closing: number): number {
  if (text[closing] !== "]") return -1;
  let depth = 0;
  for (let index = closing; index >= 0; index--) {
    if (text[index] === "]") depth++;
    else if (text[index] === "[" && --depth === 0) return index;
  }
  return -1;
}

function findClosing(text: string, opening: number): number {
  if (text[opening] !== "[") return -1;
  let depth = 0;
  for (let index = opening; index < text.length; index++) {
    if (text[index] === "[") depth++;
    else if (text[index] === "]" && --depth === 0) return index;
  }
  return -1;
}

/** Where the field begins whose value holds a bracket without a partner: such a field fills its line. */
function findDamagedLine(text: string, end: number): number {
  const start = text.lastIndexOf("\n", end) + 1;
  if (text[end] !== "]" || text[start] !== "[") return -1;
  const line = text.slice(start, end + 1);
  return line.split("[").length === line.split("]").length ? -1 : start;
}
