/*
 * Passes the page's database calls to a worker as numbered messages and settles each promise when
 * the answer with its number arrives. All handles share the worker that getWorker starts. Opening
 * gives an id, which connect sends along with the later calls of that connection, while
 * createHandle keeps those calls in order.
 */
import { getFile } from "../files/index.web";
import { type Connection, checkDatabaseName, createHandle, type Statement } from "./createHandle";
import { DatabaseInUseError } from "./DatabaseInUseError";
import type { DatabasePlatform } from "./types";
import type { Batch, WorkerAnswer, WorkerHandlers, WorkerRequest } from "./worker";

type Ask = <Name extends keyof WorkerHandlers>(
  name: Name,
  ...args: Parameters<WorkerHandlers[Name]>
) => Promise<Awaited<ReturnType<WorkerHandlers[Name]>>>;

// On a reload the browser needs a moment to take the files from the page that went.
const TAKE_OVER_MS = 2000;

let starting: Promise<Ask> | undefined;

function createWorker() {
  const worker = new Worker(new URL("./worker", window.location.href));
  const waiting = new Map<number, { resolve(result: never): void; reject(error: Error): void }>();
  let lastId = 0;

  worker.onmessage = ({ data }: MessageEvent<WorkerAnswer>) => {
    const request = waiting.get(data.id);
    waiting.delete(data.id);
    if ("error" in data)
      request?.reject(Object.assign(new Error(data.error.message), { name: data.error.name }));
    else request?.resolve(data.result as never);
  };
  // Such a failure carries no number, so everything that still waits is rejected; otherwise those
  // promises would never settle.
  worker.onerror = ({ message }) => {
    for (const { reject } of waiting.values())
      reject(new Error(`The database worker failed: ${message ?? "not loaded"}`));
    waiting.clear();
  };

  const ask: Ask = (name, ...args) =>
    new Promise((resolve, reject) => {
      waiting.set(++lastId, { resolve, reject });
      worker.postMessage({ id: lastId, name, args } satisfies WorkerRequest);
    });
  return { ask, stop: () => worker.terminate() };
}

async function start(): Promise<Ask> {
  const giveUpAt = Date.now() + TAKE_OVER_MS;
  for (;;) {
    const { ask, stop } = createWorker();
    try {
      await ask("start");
      return ask;
    } catch (error) {
      // Each try makes a new worker, so the failed one is ended first.
      stop();
      // What crossed from the worker is a plain Error with this name; a new one lets callers use
      // instanceof.
      if (error instanceof Error && error.name === "DatabaseInUseError") throw new DatabaseInUseError();
      if (!(error instanceof Error && error.name === "NoModificationAllowedError")) throw error;
      // With pauses of 50 ms, at most about 40 tries fit into the 2000 ms. Files that are still
      // taken then count as held by another tab.
      if (Date.now() > giveUpAt) throw new DatabaseInUseError();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }
}

function getWorker(): Promise<Ask> {
  // A failed start is forgotten, so the next caller tries again instead of getting the old
  // failure.
  starting ??= start().catch((error) => {
    starting = undefined;
    throw error;
  });
  return starting;
}

/**
 * Sends each SQL text once, however often it is used: the statements A, B, A become the texts A, B
 * and calls with the places 0, 1, 0.
 */
function toBatch(statements: readonly Statement[]): Batch {
  const places = new Map<string, number>();
  const calls = statements.map(({ sql, params }) => {
    const place = places.get(sql) ?? places.size;
    places.set(sql, place);
    return [place, params] as const;
  });
  return { texts: [...places.keys()], calls };
}

const connect = (ask: Ask, id: number): Connection => ({
  query: (statement) => ask("query", id, statement),
  write: (statements) => ask("write", id, toBatch(statements)),
  close: () => ask("close", id),
});

export const database = {
  createDatabase: () =>
    createHandle({
      async open(name) {
        const ask = await getWorker();
        return connect(ask, await ask("open", name));
      },
      async openFile(path, name) {
        const ask = await getWorker();
        return connect(ask, await ask("openFile", name, await getFile(`documents/${path}`)));
      },
    }),
  async deleteDatabase(name) {
    const ask = await getWorker();
    await ask("remove", checkDatabaseName(name));
  },
} satisfies DatabasePlatform;

// Every run needs it, and it starts on its own while the page still works through the rest of the app. Whoever
// opens a database hears of a failure.
getWorker().catch(() => {});
