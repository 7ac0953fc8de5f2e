import type { IncomingHttpHeaders } from "node:http";
import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";

/** Anything that turns an outside value into a checked one, or throws: a Zod schema, for example. */
export interface Shape<T> {
  parse(value: unknown): T;
}

/**
 * Who may call: anyone, only the holder of a valid token, or anyone while a token, when there is one, is
 * checked. "evenBlocked" lets a blocked learner in as well. "thisMachine" is for what only the developer may see:
 * for everybody else, the route is not there.
 */
export type Access = "anyone" | "account" | "optional" | "evenBlocked" | "thisMachine";

type Caller<A extends Access> = A extends "anyone" | "thisMachine"
  ? undefined
  : A extends "optional"
    ? Account | undefined
    : Account;

export interface Call<A extends Access, Query, Body> {
  context: ServerContext;
  account: Caller<A>;
  query: Query;
  body: Body;
  /** The values of the path's ":name" sections. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** "http://host:port" as the caller reached it: addresses in answers are built from it. */
  origin: string;
  /** Whether the caller is one whom the access "thisMachine" would let in. */
  isLocal: boolean;
  /** The network address from which the request comes. */
  caller: string;
}

export interface Route<A extends Access = Access, Query = unknown, Body = unknown> {
  access: A;
  query?: Shape<Query>;
  body?: Shape<Body>;
  /** How the body travels: JSON unless said otherwise. "form" gives a FormData, "bytes" a Buffer. */
  bodyKind?: "json" | "form" | "bytes";
  /** Without the header, the access token may come as `token` in the query or the body. */
  takesToken?: boolean;
  /**
   * Runs in one transaction, which a thrown error takes back. What it promises for later, such as a file that is
   * still being made, comes after the transaction.
   */
  handle(call: Call<A, Query, Body>): unknown;
}

/** "GET /path" to route. */
export type Routes = Record<string, Route>;

/** For services whose callers may send the access token as a plain field. */
export const takingToken = (routes: Routes): Routes =>
  Object.fromEntries(Object.entries(routes).map(([name, entry]) => [name, { ...entry, takesToken: true }]));

/** Gives `handle` the types that the route's access and shapes promise. */
export function route<A extends Access, Query = unknown, Body = unknown>(
  definition: Route<A, Query, Body>,
): Route {
  return definition as unknown as Route;
}
