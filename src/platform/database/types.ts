export type SqlValue = string | number | null | Uint8Array;

export type SqlRow = Record<string, SqlValue>;

interface QueryResult<Row = SqlRow> {
  rows: Row[];
}

/** Statements queue up while the work runs, and go to the database together, in order, all or none. */
export interface DatabaseTransaction {
  executeSql(sql: string, params?: readonly SqlValue[]): void;
  /** Runs after this transaction has been stored, never when it was rolled back. */
  onCommit(callback: () => void): void;
}

export interface DatabaseHandle {
  /** Opens, and creates when missing, the named database in the app's private folder. */
  open(name: string): Promise<void>;
  /** Opens a downloaded database file, by its path relative to the documents folder. */
  openFileDownLoad(path: string, name: string): Promise<void>;
  executeSql<Row = SqlRow>(sql: string, params?: readonly SqlValue[]): Promise<QueryResult<Row>>;
  /** Resolves when everything that `work` queued is stored; rejects, with nothing stored, when a statement fails. */
  transaction(work: (transaction: DatabaseTransaction) => void): Promise<void>;
  close(): Promise<void>;
}

export interface DatabasePlatform {
  createDatabase(): DatabaseHandle;
  /** Removes the named database for good; its handles must be closed. A missing one is no error. */
  deleteDatabase(name: string): Promise<void>;
}
