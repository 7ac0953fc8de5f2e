import { spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { test as base, expect } from "@playwright/test";

export { expect };

interface Options {
  /** Errors in the browser's console that a journey provokes on purpose. */
  expectedErrors: RegExp[];
}

/** Starts the local server with an empty database and answers its address. */
async function startServer(database: string) {
  const server = spawn("node", ["scripts/run.mjs", "local-server/main.ts"], {
    cwd: resolve(__dirname, ".."),
    env: { ...process.env, PORT: "0", DATABASE: database },
  });
  let output = "";
  const address = await new Promise<string>((found, fail) => {
    for (const stream of [server.stdout, server.stderr])
      stream.setEncoding("utf8").on("data", (text: string) => {
        output += text;
        const url = /listening on (\S+)/.exec(output)?.[1];
        if (url) found(url);
      });
    server.once("exit", () => fail(new Error(`The local server did not start.\n${output}`)));
  });
  return { address, server };
}

export const test = base.extend<Options, { address: string }>({
  expectedErrors: [[], { option: true }],

  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the needed fixtures from this pattern.
    async ({}, use) => {
      const folder = mkdtempSync(join(tmpdir(), "tovi-server-"));
      const { address, server } = await startServer(join(folder, "server.sqlite"));
      await use(address);
      const ended = new Promise((resolve) => server.once("exit", resolve));
      server.kill();
      await ended;
      rmSync(folder, { recursive: true });
    },
    { scope: "worker" },
  ],

  baseURL: ({ address }, use) => use(address),

  context: async ({ context, expectedErrors }, use) => {
    const errors: string[] = [];
    context.on("console", (message) => {
      if (message.type() === "error") errors.push(message.text());
    });
    context.on("weberror", (error) => errors.push(String(error.error().stack)));
    await use(context);
    const unexpected = errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)));
    expect(unexpected, "errors in the browser").toEqual([]);
  },
});
