import type { Routes } from "./http/Route";
import type { ServerContext } from "./ServerContext";

/** One folder of the server: what it stores, what it answers, and what a new database starts with. */
export interface Service {
  /** SQL that may run at every start: "CREATE TABLE IF NOT EXISTS ...". */
  tables?: string;
  routes: Routes;
  /** Called once for every new database. */
  seed?(context: ServerContext): void;
}
