export type FieldRecord = Readonly<Record<string, unknown>>;

/** Reads the values of extra fields from a plain record, for `writeExtraFields`. Nothing, zero and false are left out. */
export const toFieldValues =
  (record: FieldRecord) =>
  (key: string): string | undefined => {
    const value = record[key];
    if (!value) return undefined;
    return (Array.isArray(value) ? value.join(",") : String(value)) || undefined;
  };
