/*
 * Turns each HTTP request into one reply. The listener sets the headers for local pages, lets
 * `answer` find a route or a web page, compresses JSON and hands the result to `send`, which alone
 * writes status and body. `answer` goes from routing through token, query and body to the handler,
 * and each step relies on the ones before it. A refusal at any step is thrown and becomes a JSON
 * error in the listener's catch.
 */
import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";
import { findWebPage } from "../web/findWebPage";
import { BlockedError } from "./BlockedError";
import { chooseEncoding, compress } from "./compression";
import { invalidData } from "./invalidData";
import { isFromThisMachine } from "./isFromThisMachine";
import { Reply } from "./Reply";
import type { Access, Shape } from "./Route";
import type { Router } from "./Router";
import { readBody } from "./readBody";
import { ServerError } from "./ServerError";

/** Links to a course, its units, lessons and cards begin like the paths of the course service. */
const COURSE_LINK = /^\/course(\/[\w-]+){1,4}\/?$/;

export function createRequestListener(context: ServerContext, router: Router): RequestListener {
  return async (request, response) => {
    const url = URL.parse(request.url ?? "", "http://localhost");
    // Comes before anything can fail, so that errors carry these headers too and a local page can
    // read them.
    allowLocalPages(request, response);
    try {
      if (!url) throw new ServerError("GENERAL__INVALID_DATA", "The address is not valid");
      if (request.method === "OPTIONS") send(request, response, new Reply("", {}, 204));
      else send(request, response, await compressJson(request, await answer(context, router, request, url)));
    } catch (error) {
      // The caller went away in the middle of the request.
      if (response.destroyed) return;
      // Refusals are ordinary answers and stay out of the log. Only the path is logged, because
      // the query can hold a token.
      if (!(error instanceof ServerError)) console.error(`${request.method} ${url?.pathname}`, error);
      const failure =
        error instanceof ServerError
          ? error
          : new ServerError("GENERAL__UNKNOWN_ERROR", "The server failed; its log says more");
      send(request, response, Reply.json(failure.body, failure.status));
    }
  };
}

async function answer(
  context: ServerContext,
  router: Router,
  request: IncomingMessage,
  url: URL,
): Promise<Reply> {
  // HEAD takes the route of GET; `send` leaves the body out at the end.
  const method = request.method === "HEAD" ? "GET" : (request.method ?? "");
  const found = router.find(method, url.pathname);
  const isLocal = isFromThisMachine(request);
  // To a caller from elsewhere, a route for this machine looks like a path that does not exist.
  if (!found || (found.route.access === "thisMachine" && !isLocal)) {
    const mayBeScreen = !router.owns(url.pathname) || COURSE_LINK.test(url.pathname);
    const page = method === "GET" && (await findWebPage(context.options, request.headers, url, mayBeScreen));
    if (page) return page;
    throw new ServerError("GENERAL__NOT_FOUND", `Nothing answers ${method} ${url.pathname}`);
  }

  const { route, params } = found;
  const rawQuery = readQuery(url.searchParams);
  // A call that needs nothing else may still bring its token in the body.
  const hasBody = route.body || (route.takesToken && Number(request.headers["content-length"]) > 0);
  // Without a body to read this gives a falsy value, which `findToken` and `checkCaller` both
  // accept.
  const readRawBody = async () => hasBody && (await readBody(request, route.bodyKind));
  let token = request.headers.authorization;
  let rawBody: unknown;
  // The header wins over the query, and the query over the body. Only a route that takes its token
  // this way has its body read before the caller is known.
  if (route.takesToken && !token) {
    token = findToken(rawQuery);
    if (!token) {
      rawBody = await readRawBody();
      token = findToken(rawBody);
    }
  }
  const account = authenticate(context, route.access, token);
  // Looks at the raw values, so it does not matter whether the route's shape knows `userId` or
  // `token`.
  checkCaller(context, account, rawQuery);
  const query = check(route.query, rawQuery);
  // Keeps what the search for a token has already read, since the stream of a request can be
  // consumed only once.
  rawBody ??= await readRawBody();
  checkCaller(context, account, rawBody);
  const body = check(route.body, rawBody);

  const { headers, socket } = request;
  const caller = socket.remoteAddress ?? "";
  const origin = `http://${headers.host ?? "localhost"}`;
  // All checks are done by now, so a refused request never opens a transaction.
  const result = await context.database.transaction(() =>
    route.handle({
      context,
      account: account as never,
      query,
      body,
      params,
      headers,
      origin,
      isLocal,
      caller,
    }),
  );
  return result instanceof Reply ? result : Reply.json(result);
}

/**
 * With "optional", a missing token means no account, but one that is sent has to pass, and a
 * blocked account is refused there too. A token from the query or body has no "Bearer " prefix and
 * goes on unchanged.
 */
function authenticate(context: ServerContext, access: Access, header = ""): Account | undefined {
  if (access === "anyone" || access === "thisMachine" || (access === "optional" && !header)) return undefined;
  const account = context.accounts.authenticate(header.replace(/^Bearer /i, ""));
  if (account.blocked && access !== "evenBlocked") throw new BlockedError();
  return account;
}

/**
 * Takes any value, even null. A token repeated in the query is a list and counts as none.
 */
function findToken(fields: unknown): string | undefined {
  const { token } = (fields ?? {}) as { token?: unknown };
  return typeof token === "string" ? token : undefined;
}

/** Nobody acts for somebody else by naming them beside their own token. */
function checkCaller({ accounts }: ServerContext, account: Account | undefined, value: unknown): void {
  if (!account || typeof value !== "object" || value === null) return;
  const { userId, token } = value as { userId?: unknown; token?: unknown };
  // Tokens are compared by their account, not by their text. One that is not a text is refused
  // before the lookup.
  const isOther =
    (userId !== undefined && userId !== account.id) ||
    (token !== undefined && (typeof token !== "string" || accounts.findByToken(token)?.id !== account.id));
  if (isOther) throw new ServerError("USER__FORBIDDEN", "The request names another account");
}

/**
 * Without a shape the handler gets undefined, whatever the caller has sent.
 */
function check(shape: Shape<unknown> | undefined, value: unknown): unknown {
  if (!shape) return undefined;
  try {
    return shape.parse(value);
  } catch (error) {
    throw invalidData(error);
  }
}

/** A name that is repeated gives a list. */
function readQuery(parameters: URLSearchParams): Record<string, string | string[]> {
  const names = new Set(parameters.keys());
  return Object.fromEntries(
    [...names].map((name) => {
      // "a=1&a=2&b=" becomes { a: ["1", "2"], b: "" }.
      const values = parameters.getAll(name);
      return [name, values.length > 1 ? values : (values[0] ?? "")];
    }),
  );
}

async function compressJson(request: IncomingMessage, reply: Reply): Promise<Reply> {
  const { body, headers, status } = reply;
  if (typeof body !== "string" || headers["content-type"] !== "application/json") return reply;
  const encoding = chooseEncoding(request.headers, headers["content-type"], body.length);
  if (!encoding) return reply;
  const encoded = { ...headers, "content-encoding": encoding, vary: "accept-encoding" };
  return new Reply(await compress(body, encoding), encoded, status);
}

function send(
  request: IncomingMessage,
  response: ServerResponse,
  { status, headers: own, body }: Reply,
): void {
  // What `writeHead` is given replaces a header set earlier. Joining keeps both, as in "origin,
  // accept-encoding".
  const vary = [response.getHeader("vary"), own.vary].filter(Boolean).join(", ");
  const headers = vary ? { ...own, vary } : own;
  if (typeof body === "string" || Buffer.isBuffer(body)) {
    // Counted in bytes, as characters beyond ASCII take several. HEAD states the length that GET
    // would have.
    const length = status === 204 || status === 304 ? {} : { "content-length": Buffer.byteLength(body) };
    response.writeHead(status, { ...length, ...headers });
    response.end(request.method === "HEAD" ? undefined : body);
    return;
  }
  response.writeHead(status, headers);
  if (request.method === "HEAD") {
    // Nobody will read this stream, so it has to be closed here.
    body.destroy();
    response.end();
    return;
  }
  // The status is already sent, so cutting the connection is the only way left to show a failure.
  // `pipe` does not close its source when the caller leaves; the next line does.
  body.once("error", () => response.destroy());
  response.once("close", () => body.destroy());
  body.pipe(response);
}

/** Web builds served from another port of this machine may call everything. */
function allowLocalPages({ headers }: IncomingMessage, response: ServerResponse): void {
  // Compares the whole host name and ignores the port, so "localhost.example.com" does not match.
  // A missing or unreadable origin gives "".
  const page = URL.parse(headers.origin ?? "")?.hostname ?? "";
  if (!["localhost", "127.0.0.1", "[::1]"].includes(page)) return;
  response.setHeader("access-control-allow-origin", headers.origin ?? "");
  response.setHeader("access-control-allow-methods", "GET, HEAD, POST, PUT");
  response.setHeader("access-control-allow-headers", headers["access-control-request-headers"] ?? "");
  response.setHeader("access-control-expose-headers", "X-Rate-Limit, Traceid");
  response.setHeader("access-control-max-age", "600");
  response.setHeader("vary", "origin");
}
