import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";

interface ContentCall {
  context: ServerContext;
  /** Who asks, if they say so. */
  account: Account | undefined;
  /** "http://host:port" as the caller reached it: addresses in answers are built from it. */
  origin: string;
}

/** What one service adds to the content queries. */
export interface ContentPart {
  /** In the schema language, with its queries as "extend type Query { ... }". The scalar JSON is there already. */
  types: string;
  /** By the name of the query. They answer at once, and may not wait for anything. */
  queries: Record<string, (args: never, call: ContentCall) => unknown>;
}
