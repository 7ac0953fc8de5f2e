import type { SqlValue } from "@/platform/database/types";

/** How a value is kept in a row. Both directions give nothing for a value that does not fit. */
export interface Column<Value = unknown, Stored extends SqlValue = SqlValue> {
  read(stored: Stored): Value | undefined;
  write(value: unknown): Stored | undefined;
}

export const text: Column<string, string> = {
  read: (stored) => stored,
  write: (value) => (typeof value === "string" ? value : undefined),
};

export const count: Column<number, number> = {
  read: (stored) => stored,
  write: (value) => (Number.isFinite(value) ? (value as number) : undefined),
};

export const flag: Column<boolean, number> = {
  read: (stored) => stored === 1,
  write: (value) => (value === true ? 1 : 0),
};

export function oneOf<Member extends string>(members: Record<string, Member>): Column<Member, Member> {
  const known = new Set<unknown>(Object.values(members));
  const check = (value: unknown) => (known.has(value) ? (value as Member) : undefined);
  return { read: check, write: check };
}

/** Whole seconds since 1970 in the row; a date, milliseconds or an ISO text may be written. */
export const time: Column<Date, number> = {
  read: (stored) => new Date(stored * 1000),
  write(value) {
    const milliseconds = typeof value === "string" ? Date.parse(value) : Number(value ?? Number.NaN);
    return Number.isNaN(milliseconds) ? undefined : Math.floor(milliseconds / 1000);
  },
};

export const json = <Value>(): Column<Value, string> => ({
  read(stored) {
    try {
      return JSON.parse(stored);
    } catch {
      return undefined;
    }
  },
  write: (value) => JSON.stringify(value),
});

export const nullable = <Value, Stored extends SqlValue>({
  read,
  write,
}: Column<Value, Stored>): Column<Value | null, Stored | null> => ({
  read: (stored) => (stored === null ? null : read(stored)),
  write: (value) => (value === null ? null : write(value)),
});
