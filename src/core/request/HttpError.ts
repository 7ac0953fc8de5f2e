import type { HttpResponse } from "./RequestDescription";

export type HttpErrorKind = "status" | "network" | "timeout" | "cancelled";

/** Knows the answer and the address, never the query, headers or body that were sent: they hold secrets. */
export class HttpError extends Error {
  override readonly name = "HttpError";

  constructor(
    readonly kind: HttpErrorKind,
    message: string,
    readonly url: string,
    readonly response?: HttpResponse,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}
