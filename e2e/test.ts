import { copyFileSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { test as base, type ConsoleMessage, expect } from "@playwright/test";
import { sampleAccount } from "../local-server/sampleAccount";
import { SignInPage } from "./pages/SignInPage";

export { expect };

interface Options {
  /** Errors in the browser's console that a journey provokes on purpose. */
  expectedErrors: RegExp[];
  /** Whether the browser downloads the whole web app in the background, as a learner's does. */
  offersBuild: boolean;
  /** Whether pages take their time to move in and out. Meanwhile the texts of two pages are in view. */
  movesPages: boolean;
}

interface Fixtures {
  /** Opens the app and enters: as the learner with the sample word book, unless an account is named. */
  signIn(account?: { email: string; password: string }): Promise<void>;
}

interface WorkerFixtures {
  /** Starts a local server on which nobody has done anything yet. */
  startServer(options: Pick<Options, "offersBuild">): Promise<{ url: string; close(): Promise<void> }>;
}

/** Of a request that failed, the browser's text holds only the status. */
function describeError(message: ConsoleMessage): string {
  const { url } = message.location();
  return url ? `${message.text()} at ${url}` : message.text();
}

/** The learner with the sample word book sees the app in the theme of the device, which `expectAccessible` changes. */
async function followDevice(url: string): Promise<void> {
  const post = async (path: string, body: object, headers = {}) => {
    const response = await fetch(url + path, { method: "POST", body: JSON.stringify(body), headers });
    expect(response.ok).toBe(true);
    return response.json();
  };
  const query = `mutation ($email: String, $password: String) {
    signIn(provider: "jwt", email: $email, password: $password) { jwt }
  }`;
  const { data } = await post("/sso/graphql", { query, variables: sampleAccount });
  const theme = { dataName: "globalTheme", dataValue: { trigger: "System" } };
  await post("/sso/update-groupEx", { theme }, { authorization: `Bearer ${data.signIn.jwt}` });
}

function skipMotions(): void {
  const { animate } = Element.prototype;
  Element.prototype.animate = function (this: Element, ...motion) {
    const animation = animate.apply(this, motion);
    if (this.hasAttribute("data-entrance")) animation.finish();
    return animation;
  };
}

export const test = base.extend<Options & Fixtures, WorkerFixtures>({
  expectedErrors: [[], { option: true }],
  offersBuild: [false, { option: true }],
  movesPages: [false, { option: true }],

  startServer: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the needed fixtures from this pattern.
    async ({}, use) => {
      const { load } = await import("../scripts/run.mjs");
      const { createServer } = await load("local-server/createServer.ts");
      const folder = mkdtempSync(join(tmpdir(), "tovi-server-"));
      // Filling the first database takes longer than all the copies.
      const untouched = join(folder, "untouched.sqlite");
      const server = await createServer({ database: untouched });
      await followDevice(server.url);
      await server.close();
      let count = 0;
      await use((options) => {
        const database = join(folder, `${++count}.sqlite`);
        copyFileSync(untouched, database);
        return createServer({ ...options, database, webRoot: process.env.WEB_ROOT });
      });
      rmSync(folder, { recursive: true });
    },
    { scope: "worker" },
  ],

  // What one journey leaves behind must not meet another one.
  baseURL: async ({ startServer, offersBuild }, use) => {
    const server = await startServer({ offersBuild });
    await use(server.url);
    await server.close();
  },

  context: async ({ context, expectedErrors, movesPages }, use) => {
    if (!movesPages) await context.addInitScript(skipMotions);
    const errors: string[] = [];
    context.on("console", (message) => {
      if (message.type() === "error") errors.push(describeError(message));
    });
    context.on("weberror", (error) => errors.push(String(error.error().stack)));
    await use(context);
    const unexpected = errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)));
    expect(unexpected, "errors in the browser").toEqual([]);
  },

  signIn: ({ page }, use) =>
    use(async ({ email, password } = sampleAccount) => {
      const form = new SignInPage(page);
      await form.open();
      await form.signIn(email, password);
      await expect(page.getByTestId("BOTTOM_BAR_CONTAINER")).toBeVisible();
    }),
});
