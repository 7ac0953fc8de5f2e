import type { SqlValue } from "./types";

/** For libraries that hand every number to SQLite as a fraction, where 1 becomes the text "1.0" and 7 / 2 is 3.5. */
export const toInteger = (value: SqlValue): SqlValue | bigint =>
  typeof value === "number" && Number.isSafeInteger(value) ? BigInt(value) : value;
