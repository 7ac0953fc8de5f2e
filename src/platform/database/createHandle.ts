import type { DatabaseHandle, SqlRow, SqlValue } from "./types";

export interface Statement {
  sql: string;
  params: readonly SqlValue[];
}

/** What a platform gives for one open database. The handle calls it for one thing at a time. */
export interface Connection {
  query(statement: Statement): Promise<SqlRow[]>;
  /** Stores the effect of all statements, or of none. */
  write(statements: readonly Statement[]): Promise<void>;
  close(): Promise<void>;
}

export interface Connector {
  open(name: string): Promise<Connection>;
  openFile(path: string, name: string): Promise<Connection>;
}

/** Names become file names, and may hold what a server sent (a user's id). */
export function checkDatabaseName(name: string): string {
  if (!/^[\w-][\w.-]*$/.test(name)) throw new Error(`"${name}" cannot name a database.`);
  return name;
}

export function createHandle(connector: Connector): DatabaseHandle {
  let connection: Connection | undefined;
  let last: Promise<unknown> = Promise.resolve();

  function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  }

  function getConnection(): Connection {
    if (!connection) throw new Error("The database is not open.");
    return connection;
  }

  async function disconnect() {
    const old = connection;
    connection = undefined;
    await old?.close();
  }

  const connect = (open: () => Promise<Connection>) =>
    inOrder(async () => {
      await disconnect();
      connection = await open();
    });

  return {
    open: (name) => connect(async () => connector.open(checkDatabaseName(name))),
    openFileDownLoad: (path, name) => connect(async () => connector.openFile(path, checkDatabaseName(name))),
    executeSql: <Row>(sql: string, params: readonly SqlValue[] = []) =>
      inOrder(async () => ({ rows: (await getConnection().query({ sql, params })) as Row[] })),
    async transaction(work) {
      const statements: Statement[] = [];
      const callbacks: (() => void)[] = [];
      let isQueued = false;
      const checkOpen = () => {
        // Otherwise a statement added after an `await` would vanish without a word.
        if (isQueued) throw new Error("The transaction no longer takes statements.");
      };
      work({
        executeSql(sql, params = []) {
          checkOpen();
          statements.push({ sql, params });
        },
        onCommit(callback) {
          checkOpen();
          callbacks.push(callback);
        },
      });
      isQueued = true;
      await inOrder(async () => getConnection().write(statements));
      for (const callback of callbacks) {
        try {
          callback();
        } catch (error) {
          // The data is stored: the caller must not take this for a failed transaction.
          console.error(error);
        }
      }
    },
    close: () => inOrder(disconnect),
  };
}
