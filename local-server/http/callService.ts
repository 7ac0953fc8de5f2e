import { ServerError } from "./ServerError";

interface ServiceCall {
  /** What the log calls it. */
  name: string;
  /** The address of the service, to which the path is added. */
  base: string;
  path: string;
  key?: string;
  /** Sent as JSON. */
  body?: object;
  /** For all that `read` reads, in milliseconds. */
  timeLimit: number;
  /** Ends a call that nobody waits for any more. */
  signal?: AbortSignal;
}

/** A service that somebody else runs has failed us. Its own words go nowhere: they may hold a part of the key. */
export class ServiceError extends ServerError {
  /** It takes no more questions right now. */
  readonly isBusy: boolean;

  constructor(detail: string, isBusy: boolean) {
    super("GENERAL__TIMED_OUT", detail);
    this.isBusy = isBusy;
  }
}

/**
 * Asks a service that somebody else runs. Whoever runs this server reads in its log why one fails.
 * @param read answers nothing for nonsense
 */
export async function callService<Answer>(
  { name, base, path, key, body, timeLimit, signal }: ServiceCall,
  read: (response: Response) => Promise<Answer | undefined> | Answer | undefined,
): Promise<Answer> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), timeLimit);
  let status = 0;
  try {
    const response = await fetch(new URL(path, `${base.replace(/\/+$/, "")}/`), {
      method: body ? "POST" : "GET",
      headers: { "content-type": "application/json", ...(key && { authorization: `Bearer ${key}` }) },
      body: body && JSON.stringify(body),
      signal: AbortSignal.any([patience.signal, ...(signal ? [signal] : [])]),
    });
    ({ status } = response);
    const answer = response.ok ? await read(response) : undefined;
    if (answer !== undefined) return answer;
    void response.body?.cancel().catch(() => {});
  } catch {
    // Below.
  } finally {
    clearTimeout(timer);
  }
  const hasRefused = status !== 0 && (status < 200 || status > 299);
  const problem = patience.signal.aborted
    ? "took too long"
    : hasRefused
      ? `answered with status ${status}`
      : status
        ? "answered nonsense"
        : "can't be reached";
  if (!signal?.aborted) console.warn(`${name} ${problem}`);
  throw new ServiceError(`${name} ${problem}`, status === 429);
}
