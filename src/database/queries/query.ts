import {
  type Compilable,
  DummyDriver,
  Kysely,
  type RawBuilder,
  SqliteAdapter,
  SqliteIntrospector,
  SqliteQueryCompiler,
  sql,
} from "kysely";
import type { DatabaseHandle, DatabaseTransaction, SqlValue } from "@/platform/database/types";
import type { TableName } from "../facade/TableName";
import type { UserSchema } from "../schema/UserSchema";

/** The tables of the database that outlives sign-outs, as queries see them. */
interface SharedSchema {
  [TableName.SESSION]: { sessionKey: string; sessionValue: string | null };
  [TableName.CACHE_COURSE]: { courseId: string; path: string | null };
  [TableName.CACHE_COURSE_INFO]: { courseId: string; dataValue: string | null };
}

// These only write statements: the platform's handles run them.
const createBuilder = <Schema>() =>
  new Kysely<Schema>({
    dialect: {
      createAdapter: () => new SqliteAdapter(),
      createDriver: () => new DummyDriver(),
      createIntrospector: (database) => new SqliteIntrospector(database),
      createQueryCompiler: () => new SqliteQueryCompiler(),
    },
  });

export const userQuery = createBuilder<UserSchema>();
export const sharedQuery = createBuilder<SharedSchema>();

export async function run<Row>(database: DatabaseHandle, query: Compilable<Row>): Promise<Row[]> {
  const { sql, parameters } = query.compile();
  return (await database.executeSql<Row>(sql, parameters as SqlValue[])).rows;
}

/** Adds a write to the transaction; nobody waits for it alone. */
export function queue(transaction: DatabaseTransaction, query: Compilable): void {
  const { sql, parameters } = query.compile();
  transaction.executeSql(sql, parameters as SqlValue[]);
}

/** For `where(column, "in", listOf(ids))`: one bound value for lists of any length, which SQLite limits otherwise. */
export const listOf = <Value extends string | number>(values: readonly Value[]): RawBuilder<Value> =>
  sql<Value>`(select value from json_each(${JSON.stringify(values)}))`;
