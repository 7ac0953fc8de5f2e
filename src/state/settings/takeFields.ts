/** Gives the model those of the named fields that the record brings. */
export function takeFields<Field extends string>(
  model: { [Name in Field]?: unknown },
  record: { [Name in Field]?: unknown },
  fields: readonly Field[],
): void {
  for (const field of fields) if (record[field] !== undefined) model[field] = record[field];
}
