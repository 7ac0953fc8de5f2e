/**
 * Throws only for null and undefined; 0, false and "" are handed back.
 */
export function assertExists<T>(value: T, message: string): NonNullable<T> {
  if (value === null || value === undefined) throw new Error(message);
  return value;
}
