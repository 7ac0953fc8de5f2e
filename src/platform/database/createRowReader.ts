import type { PreparedStatement, Sqlite3Static } from "@sqlite.org/sqlite-wasm";
import type { SqlRow, SqlValue } from "./types";

type ColumnFunctions = Record<
  `sqlite3_column_${"type" | "double" | "text" | "bytes"}`,
  (statement: number, column: number) => number
>;

/**
 * Gives the function that reads all rows of a statement. It calls SQLite directly: the library's checks and
 * conversions around each value take many times as long as the query behind a screen.
 */
export function createRowReader({ capi, wasm }: Sqlite3Static): (statement: PreparedStatement) => SqlRow[] {
  const columns: ColumnFunctions = wasm.exports;
  const decoder = new TextDecoder("utf-8", { ignoreBOM: true });

  function readValue(statement: PreparedStatement, pointer: number, column: number): SqlValue {
    switch (columns.sqlite3_column_type(pointer, column)) {
      case capi.SQLITE_NULL:
        return null;
      case capi.SQLITE_TEXT: {
        const start = columns.sqlite3_column_text(pointer, column);
        const end = start + columns.sqlite3_column_bytes(pointer, column);
        // Asked for each time: SQLite's memory moves when it grows.
        return decoder.decode(wasm.heap8u().subarray(start, end));
      }
      case capi.SQLITE_BLOB:
        return statement.getBlob(column);
      default:
        return columns.sqlite3_column_double(pointer, column);
    }
  }

  return (statement) => {
    const rows: SqlRow[] = [];
    const pointer = statement.pointer as number;
    let names: string[] | undefined;
    while (statement.step()) {
      names ??= statement.getColumnNames();
      const row: SqlRow = {};
      for (let column = 0; column < names.length; column++)
        row[names[column]!] = readValue(statement, pointer, column);
      rows.push(row);
    }
    return rows;
  };
}
