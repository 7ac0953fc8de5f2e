type Values = Record<string, unknown>;

function isPlain(value: unknown): value is Values {
  if (typeof value !== "object" || value === null || "$$typeof" in value) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/** A new record with every later one laid over the earlier, key by key. Lists, functions and instances are replaced whole. */
export function mergeDeep<T extends object>(...records: (T | undefined)[]): T {
  const merged: Values = {};
  for (const record of records) {
    for (const [key, value] of Object.entries(record ?? {})) {
      if (value === undefined || key === "__proto__") continue;
      const before = merged[key];
      merged[key] = isPlain(value) ? mergeDeep(isPlain(before) ? before : undefined, value) : value;
    }
  }
  return merged as T;
}
