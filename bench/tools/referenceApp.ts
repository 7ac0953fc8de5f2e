import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import process from "node:process";
import { chromium, type Page } from "@playwright/test";
import { findChromium } from "../../e2e/findChromium";
import { SignInPage } from "../../e2e/pages/SignInPage";
import { createServer } from "../../local-server/createServer";
import { buildWebApp } from "../../scripts/buildWebApp.mjs";
import { createReferenceAccount } from "./createReferenceAccount";
import { QueryLog } from "./QueryLog";

const DOWNLOAD_LIMIT = 600_000;

export interface ReferenceApp {
  /** Signed in, on the first tab. */
  page: Page;
  queries: QueryLog;
}

/** Ends when the app has downloaded and stored the whole account. */
async function signInToReference(page: Page, serverUrl: string, size?: number): Promise<ReferenceApp> {
  const { email, password } = await createReferenceAccount(serverUrl, size);
  const queries = new QueryLog(page);
  const form = new SignInPage(page);
  await form.open();
  await Promise.all([
    page.waitForResponse(
      async (response) =>
        response.url().includes("/download-vocabulary") &&
        (await response.json().catch(() => ({}))).noMore === true,
      { timeout: DOWNLOAD_LIMIT },
    ),
    form.signIn(email, password),
  ]);
  await queries.take(3000);
  return { page, queries };
}

/**
 * Opens the web build on an account of this many terms, on a device of its own. `WEB_ROOT` names a build that is
 * there already.
 */
export async function withReferenceApp<Result>(
  size: number,
  use: (app: ReferenceApp) => Promise<Result>,
): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), "reference-"));
  const webRoot = process.env.WEB_ROOT ?? join(folder, "app");
  if (!process.env.WEB_ROOT) await buildWebApp(webRoot);
  const server = await createServer({ webRoot, offersBuild: false });
  // With a profile on the disk, as a learner has: a private window keeps its files in memory.
  const context = await chromium.launchPersistentContext(join(folder, "profile"), {
    executablePath: findChromium(),
    baseURL: server.url,
    viewport: { width: 390, height: 844 },
    args: ["--autoplay-policy=no-user-gesture-required"],
  });
  try {
    return await use(await signInToReference(await context.newPage(), server.url, size));
  } finally {
    await context.close();
    await server.close();
    rmSync(folder, { recursive: true });
  }
}
