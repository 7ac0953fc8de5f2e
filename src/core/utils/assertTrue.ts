/**
 * Throws unless the value is exactly `true`, and narrows its type afterwards.
 */
export function assertTrue(value: boolean, message = "This must be true."): asserts value is true {
  if (value !== true) throw new Error(message);
}
