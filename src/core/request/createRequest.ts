/*
 * Builds the description of a request without sending it, leaving out parts that were not given so
 * that the client's defaults apply. Credentials become a bearer header or, without a token, fields
 * of the body.
 */
import type { RequestDescription } from "./RequestDescription";

interface Credentials {
  accessToken?: string | null;
  apiKey?: string | null;
  email?: string | null;
  password?: string | null;
}

interface RequestParts {
  query?: object | null;
  body?: object | null;
  credentials?: Credentials | null;
  cancelToken?: AbortSignal | null;
  /** It may take ten seconds. */
  hasTimeLimit?: boolean;
}

const SHORT_TIME_LIMIT = 10_000;

/** Describes a request for `httpClient` or `apiHttpClient`. */
export function createRequest(
  method: string,
  base: string,
  path: string,
  { query, body, credentials, cancelToken, hasTimeLimit }: RequestParts = {},
): RequestDescription {
  const { accessToken, apiKey, email, password } = credentials ?? {};
  // The access token wins over the key, and an empty text counts as none.
  const token = accessToken || apiKey;
  // Both are needed; they replace fields of the same name in the body.
  const signIn = !token && email && password ? { email, password } : null;
  return {
    url: base + path,
    method,
    ...(query && { params: { ...query } }),
    ...((body || signIn) && { data: signIn ? { ...body, ...signIn } : body }),
    ...(token && { headers: { Authorization: `Bearer ${token}` } }),
    ...(cancelToken && { cancelToken }),
    ...(hasTimeLimit && { timeout: SHORT_TIME_LIMIT }),
  };
}
