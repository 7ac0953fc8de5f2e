/*
 * Pairs each kind of value with the checks and conversions that carry it into a database row and
 * back. Text, counts and listed members pass unchanged once checked, while flags become 1 or 0,
 * dates become seconds and other values become JSON text. Reading does not throw on damaged data:
 * the caller recognises it by undefined and can store the default instead. A nullable column wraps
 * another one and deals with null before that column sees it.
 */
import type { SqlValue } from "@/platform/database/types";
import { getNow } from "./getNow";

/** How a value is kept in a row. Both directions give nothing for a value that does not fit. */
export interface Column<Value = unknown, Stored extends SqlValue = SqlValue> {
  read(stored: Stored): Value | undefined;
  write(value: unknown): Stored | undefined;
  /** Is stored in place of a damaged value. */
  getDefault(): Stored;
}

const toText = (value: unknown) => (typeof value === "string" ? value : undefined);
export const textColumn: Column<string, string> = { read: toText, write: toText, getDefault: () => "" };

const toCount = (value: unknown) => (Number.isFinite(value) ? (value as number) : undefined);
export const countColumn: Column<number, number> = { read: toCount, write: toCount, getDefault: () => 0 };

export const flagColumn: Column<boolean, number> = {
  read: (stored) => stored === 1,
  // Whatever is not exactly true, undefined included, is written as 0, so this direction never
  // gives undefined.
  write: (value) => (value === true ? 1 : 0),
  getDefault: () => 0,
};

export function oneOfColumn<Member extends string>(
  members: Record<string, Member>,
  usual: Member,
): Column<Member, Member> {
  const known = new Set<unknown>(Object.values(members));
  const check = (value: unknown) => (known.has(value) ? (value as Member) : undefined);
  return { read: check, write: check, getDefault: () => usual };
}

/** Whole seconds since 1970 in the row; a date, milliseconds or an ISO text may be written. */
export const timeColumn: Column<Date, number> = {
  read: (stored) => (Number.isFinite(stored) ? new Date(stored * 1000) : undefined),
  write(value) {
    // Number(null) would be 0, the start of 1970, so null and undefined become NaN first. A number
    // counts as milliseconds: 1999 is stored as 1.
    const milliseconds = typeof value === "string" ? Date.parse(value) : Number(value ?? Number.NaN);
    return Number.isNaN(milliseconds) ? undefined : Math.floor(milliseconds / 1000);
  },
  getDefault: getNow,
};

export const jsonColumn = <Value>(
  usual: Value,
  isReadable: (value: unknown) => boolean = () => true,
): Column<Value, string> => ({
  read(stored) {
    try {
      const value = JSON.parse(stored);
      return isReadable(value) ? value : undefined;
    } catch {
      return undefined;
    }
  },
  write: (value) => JSON.stringify(value),
  getDefault: () => JSON.stringify(usual),
});

export const nullableColumn = <Value, Stored extends SqlValue>({
  read,
  write,
}: Column<Value, Stored>): Column<Value | null, Stored | null> => ({
  read: (stored) => (stored === null ? null : read(stored)),
  // Null has to be caught here, since flagColumn alone would write it as 0.
  write: (value) => (value === null ? null : write(value)),
  getDefault: () => null,
});
