import type { Page, Worker } from "@playwright/test";

/** A read or a transaction, as the database's worker has done it. */
export interface LoggedQuery {
  /** Of a transaction, all its different statements. */
  sql: string;
  params: unknown[];
  isWrite: boolean;
  rows: number;
  ms: number;
}

interface WorkerScope {
  onmessage: ((event: { data: { name: string; args: unknown[] } }) => Promise<void>) | null;
  postMessage(answer: { result?: unknown }): void;
  logged: LoggedQuery[];
}

/** In the worker: on the page, the time that it takes to draw would count as the database's. */
async function logQueries(): Promise<void> {
  const scope = globalThis as unknown as WorkerScope;
  scope.logged = [];
  while (!scope.onmessage) await new Promise((resolve) => setTimeout(resolve, 1));
  const { onmessage, postMessage } = scope;
  let rows = 0;
  scope.postMessage = (answer) => {
    rows = Array.isArray(answer.result) ? answer.result.length : 0;
    postMessage.call(scope, answer);
  };
  scope.onmessage = async (event) => {
    const start = performance.now();
    await onmessage(event);
    const { name, args } = event.data;
    if (name !== "query" && name !== "write") return;
    const {
      sql,
      texts = [],
      params = [],
    } = args[1] as { sql?: string; texts?: string[]; params?: unknown[] };
    const ms = performance.now() - start;
    scope.logged.push({ sql: sql ?? texts.join(";\n"), params, isWrite: name === "write", rows, ms });
  };
}

const QUIET_MS = 700;

/** What the database does for a page. Make it before the page is opened. */
export class QueryLog {
  private worker: Promise<Worker> | undefined;

  constructor(private readonly page: Page) {
    page.on("worker", (worker) => {
      if (!/\/worker-/.test(worker.url())) return;
      this.worker = worker.evaluate(logQueries).then(() => worker);
      // A reload ends it; whoever reads from it then is told.
      this.worker.catch(() => undefined);
    });
  }

  /** Waits until the database has come to rest, and gives what it has done since the last call. */
  async take(quietMs = QUIET_MS): Promise<LoggedQuery[]> {
    const queries: LoggedQuery[] = [];
    for (;;) {
      await this.page.waitForTimeout(quietMs);
      const worker = await this.worker;
      if (!worker) throw new Error("The page has started no database.");
      const latest = await worker.evaluate(() => (globalThis as unknown as WorkerScope).logged.splice(0));
      if (latest.length === 0) return queries;
      queries.push(...latest);
    }
  }
}
