import { reportFailure } from "@/core/utils/reportFailure";
import { SchemaError } from "@/core/validator/SchemaError";
import type { SqlValue } from "@/platform/database/types";
import type { TableName } from "../facade/TableName";
import type { Column } from "./columns";

// biome-ignore lint/suspicious/noExplicitAny: any column fits, and its own types are inferred below
type Columns = Readonly<Record<string, Column<any, any>>>;
type Values<C extends Columns> = {
  [K in keyof C]: C[K] extends Column<infer Value, SqlValue> ? Value : never;
};
type Stored<C extends Columns> = {
  [K in keyof C]: C[K] extends Column<unknown, infer Value> ? Value : never;
};
type AnyTable = { localId: string; fields: Columns; links: Columns };

/** A whole row as the database keeps it. */
export type RowOf<T extends AnyTable> = Stored<T["fields"]> &
  Stored<T["links"]> &
  Record<T["localId"], number>;
/** What the app gets to see of a row. */
export type EntityOf<T extends AnyTable> = Values<T["fields"]>;
type PartOf<Fields extends Columns, Row> = {
  [K in keyof Row as K extends keyof Fields ? K : never]: Values<Fields>[K & keyof Fields];
};
/** Columns with their stored values, ready to be written. */
export type RowValues = Record<string, SqlValue>;

/** One table's columns, from which the checks and conversions of its rows in both directions follow. */
export class EntityTable<
  Name extends TableName,
  LocalId extends string,
  Fields extends Columns,
  Links extends Columns = Readonly<Record<never, never>>,
> {
  private readonly columns: [string, Column][];
  private readonly readable: Map<string, Column>;

  /** `localId` is the number that the database gives a row; `links` are columns that the entity does not show. */
  constructor(
    readonly name: Name,
    readonly localId: LocalId,
    readonly fields: Fields,
    readonly links: Links = {} as Links,
  ) {
    this.readable = new Map(Object.entries(fields));
    this.columns = [...Object.entries(links), ...this.readable];
  }

  /** The row of an entity, or of a part of one: exactly the columns of the fields that are given. */
  toRow(values: object): RowValues {
    const row: RowValues = {};
    for (const [name, column] of this.columns) {
      const value = (values as Record<string, unknown>)[name];
      if (value === undefined) continue;
      const stored = column.write(value);
      if (stored === undefined) throw this.createError(name);
      row[name] = stored;
    }
    return row;
  }

  /** The entity of a row, or of a part of one: exactly the fields of the columns that were read. */
  toEntity<Row extends Partial<Stored<Fields>>>(row: Row): PartOf<Fields, Row> {
    const entity: Record<string, unknown> = {};
    for (const name in row) {
      const column = this.readable.get(name);
      if (!column) continue;
      const value = column.read(row[name] as SqlValue);
      if (value === undefined) throw this.createError(name);
      entity[name] = value;
    }
    return entity as PartOf<Fields, Row>;
  }

  /** For a whole row: the defaults of those columns whose values cannot be read. */
  getRepairs(row: RowValues): RowValues {
    return Object.fromEntries(
      this.columns.flatMap(([name, column]) =>
        column.read(row[name]!) === undefined ? [[name, column.getDefault()]] : [],
      ),
    );
  }

  /** Converts a list. A row that cannot be read is left out and reported: it must not hide the others. */
  convertRows<Row, Entity>(rows: readonly Row[], convert: (row: Row) => Entity): Entity[] {
    return rows.flatMap((row) => {
      try {
        return [convert(row)];
      } catch (failure) {
        reportFailure(failure, `Reading ${this.name}`);
        return [];
      }
    });
  }

  private createError(name: string): SchemaError {
    const message = `does not fit the column of ${this.name}`;
    return new SchemaError([{ path: [name], type: "any.invalid", context: {}, message }]);
  }
}
