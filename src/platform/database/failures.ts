// Each platform wraps SQLite's failures in its own way, but all of them pass its words on.
const DAMAGED =
  /SQLITE_(CORRUPT|NOTADB)|database disk image is malformed|malformed database schema|file is not a database/;
const FULL = /SQLITE_FULL|database or disk is full|QuotaExceededError|ENOSPC|No space left on device/;

/** The file is corrupt, or no database at all. */
export const isDamagedDatabase = (failure: unknown): boolean => DAMAGED.test(String(failure));

export const isStorageFull = (failure: unknown): boolean => FULL.test(String(failure));
