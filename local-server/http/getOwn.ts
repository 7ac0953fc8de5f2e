/** A table's entry under a name that a caller chose: "constructor" and its like are in every object. */
export const getOwn = <Value>(table: Readonly<Record<string, Value>>, name: string): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;
