/*
 * Wraps `httpClient` so that its failures leave as one kind of record. A refusal with an answer is
 * read for the server's messages, and other failures get a text of their own. A successful status
 * whose body has a truthy `error` is thrown as a failure too.
 */
import { strings } from "../strings/strings";
import { errorConverter } from "./ErrorConverter";
import { HttpError } from "./HttpError";
import {
  createServerError,
  handleServerError,
  type ServerErrorRecord,
  UNEXPLAINED_ID,
} from "./handleServerError";
import { type HttpClient, httpClient } from "./httpClient";
import type { RequestDescription } from "./RequestDescription";

/** The client for the main API: whatever goes wrong, it fails with a server error record. */
export const apiHttpClient: HttpClient = {
  async request(description: RequestDescription) {
    const response = await httpClient.request(description).catch((failure: unknown) => {
      throw convertFailure(failure);
    });
    // It stands after the catch, so this record goes out unconverted, and without a status.
    if (response.data?.error) throw handleServerError(response);
    return response;
  },
};

function convertFailure(failure: unknown): ServerErrorRecord {
  if (failure instanceof HttpError && failure.response)
    return { ...handleServerError(failure.response), status: failure.response.status };
  const message =
    failure instanceof HttpError && failure.kind === "network"
      ? `${strings.checkYourInternet}\n ${failure.url}`
      : errorConverter.getErrorCode(failure);
  return createServerError({ id: UNEXPLAINED_ID, message });
}
