import { createServer } from "../createServer";
import type { ServerOptions } from "../ServerOptions";

interface CallOptions {
  token?: string;
  /** Sent as JSON, unless it is a form or bytes. */
  body?: unknown;
  headers?: Record<string, string>;
}

export interface Answer {
  status: number;
  headers: Headers;
  /** The parsed JSON, or the text of anything else. */
  // biome-ignore lint/suspicious/noExplicitAny: tests look at whatever came.
  body: any;
}

/** A server of its own for a test file, with a clock that only the test moves. */
export async function startTestServer(options: ServerOptions = {}) {
  let time = Date.parse("2025-06-01T12:00:00.000Z");
  const server = await createServer({ now: () => time, ...options });

  const call = async (route: string, { token, body, headers }: CallOptions = {}): Promise<Answer> => {
    const [method, path = ""] = route.split(" ");
    const isPlain = body === undefined || body instanceof FormData || body instanceof Uint8Array;
    const response = await fetch(path.startsWith("http") ? path : `${server.url}${path}`, {
      method,
      headers: { ...(token && { authorization: `Bearer ${token}` }), ...headers },
      body: isPlain ? (body as undefined) : JSON.stringify(body),
    });
    const text = await response.text();
    const isJson = response.headers.get("content-type") === "application/json";
    return { status: response.status, headers: response.headers, body: isJson ? JSON.parse(text) : text };
  };

  return {
    ...server,
    call,
    wait: (seconds: number) => {
      time += seconds * 1000;
    },
    /** A new learner's access token and user. */
    signUp: async (email: string, password = "password") => {
      const { body } = await call("POST /api/sign-up", { body: { email, password } });
      return { token: body.accessToken as string, user: body.currentUser };
    },
  };
}

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;
