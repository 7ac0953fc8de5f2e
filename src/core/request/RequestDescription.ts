export interface RequestDescription {
  url: string;
  method: string;
  /** Query fields. Absent ones are left out; dates travel as ISO 8601 texts. */
  params?: Record<string, unknown>;
  /** The body: a form or text as it is, anything else as JSON. */
  data?: unknown;
  headers?: Record<string, string>;
  cancelToken?: AbortSignal;
  /** Anybody may ask; whoever is signed in says who they are, and gets what suits them first. */
  isPersonal?: boolean;
  /** For requests that replace the token themselves: a refusal is theirs to deal with. */
  noRenewal?: boolean;
  /** Milliseconds; without one, 30 seconds, and 5 minutes for forms and files. */
  timeout?: number;
  /** "json", the default, gives a body that is no JSON as text. */
  responseType?: "json" | "text";
  /** Of a text, in bytes: no more than that is read, whatever the server sends. */
  longest?: number;
}

export interface HttpResponse<Data = unknown> {
  data: Data;
  status: number;
  headers: Record<string, string>;
}
