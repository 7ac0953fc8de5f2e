/** Another tab of this browser holds the databases. Opening again works once that tab is closed. */
export class DatabaseInUseError extends Error {
  override readonly name = "DatabaseInUseError";

  constructor() {
    super("The databases are in use by another tab.");
  }
}
