interface EventStreamRequest {
  headers: Record<string, string>;
  /** JSON. */
  body: string;
  signal?: AbortSignal;
}

interface EventStreamReply {
  /** Outside 200 to 299 the server refused, and the events are none: read `getText`. */
  status: number;
  headers: Pick<Headers, "get">;
  getText(): Promise<string>;
  /** The data of each event as it arrives. Leaving the loop early closes the connection. */
  events: AsyncIterable<string>;
}

/** Answers that a server sends piece by piece. */
export interface EventStream {
  post(url: string, request: EventStreamRequest): Promise<EventStreamReply>;
}
