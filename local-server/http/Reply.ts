/*
 * Bundles the body, headers and status of an answer; the static methods fill in the headers for
 * JSON and HTML.
 */
import type { OutgoingHttpHeaders } from "node:http";
import type { Readable } from "node:stream";

/** An answer that is more than a value to be sent as JSON with status 200. */
export class Reply {
  readonly body: string | Buffer | Readable;
  readonly status: number;
  readonly headers: OutgoingHttpHeaders;

  constructor(body: string | Buffer | Readable, headers: OutgoingHttpHeaders = {}, status = 200) {
    this.body = body;
    this.headers = headers;
    this.status = status;
  }

  static json(value: unknown, status = 200): Reply {
    // `JSON.stringify(undefined)` gives undefined instead of text, so a missing value travels as
    // `null`.
    return new Reply(JSON.stringify(value ?? null), { "content-type": "application/json" }, status);
  }

  static html(body: string, status = 200): Reply {
    const headers = { "content-type": "text/html; charset=utf-8", "referrer-policy": "no-referrer" };
    return new Reply(body, headers, status);
  }
}
