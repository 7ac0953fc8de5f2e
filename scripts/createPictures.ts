// Takes the pictures of the README anew, as a learner with the sample word book sees the app. Run it with
// `node scripts/run.mjs scripts/createPictures.ts`. It needs Chromium, and an ffmpeg to make the pictures small.
import { execFile } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { chromium, type Page } from "@playwright/test";
import { findChromium } from "../e2e/findChromium";
import { LookupPage } from "../e2e/pages/LookupPage";
import { PracticePage } from "../e2e/pages/PracticePage";
import { ProfilePage } from "../e2e/pages/ProfilePage";
import { ReviewPage } from "../e2e/pages/ReviewPage";
import { SignInPage } from "../e2e/pages/SignInPage";
import { VideoPage } from "../e2e/pages/VideoPage";
import { createServer } from "../local-server/createServer";
import { sampleAccount } from "../local-server/sampleAccount";
import { buildWebApp } from "./buildWebApp.mjs";

const FOLDER = "docs/pictures";
const SIZE = { width: 390, height: 844 };

/** The learner's words come a moment after the first tab. */
async function showWordBook(page: Page): Promise<void> {
  const practice = new PracticePage(page);
  await practice.open();
  await practice.wordBook.getByText("due").waitFor();
}

/** Each begins on the first tab, and ends on what is to be seen. */
const pictures: Record<string, (page: Page) => Promise<void>> = {
  course: (page) => page.getByTestId("LEARNING_COURSES").waitFor(),
  lookup: async (page) => {
    await showWordBook(page);
    const video = new VideoPage(page);
    await video.open("an-umbrella-for-two");
    await video.pauseAt(2);
    await video.lookUp("waiting");
    await new LookupPage(page).meaning.waitFor();
  },
  practice: async (page) => {
    const profile = new ProfilePage(page);
    await profile.open();
    await profile.chooseTheme("Dark");
    await profile.goBack();
    await showWordBook(page);
  },
  review: async (page) => {
    await showWordBook(page);
    const review = new ReviewPage(page);
    await review.start();
    await review.press("SHOW_ANSWER_BTN");
  },
};

const workshop = mkdtempSync(join(tmpdir(), "tovi-pictures-"));
process.on("exit", () => rmSync(workshop, { recursive: true, force: true }));
const webRoot = process.env.WEB_ROOT ?? join(workshop, "web");
if (!process.env.WEB_ROOT) await buildWebApp(webRoot);
const browser = await chromium.launch({ executablePath: findChromium() });

for (const [name, open] of Object.entries(pictures)) {
  // What one picture leaves behind must not be seen in the next.
  const server = await createServer({ database: join(workshop, `${name}.sqlite`), webRoot });
  const context = await browser.newContext({
    baseURL: server.url,
    viewport: SIZE,
    hasTouch: true,
    isMobile: true,
    reducedMotion: "reduce",
  });
  const page = await context.newPage();
  const form = new SignInPage(page);
  await form.open();
  await form.signIn(sampleAccount.email, sampleAccount.password);
  await page.getByTestId("BOTTOM_BAR_CONTAINER").waitFor();
  await open(page);
  await page.waitForLoadState("networkidle");
  // What fades in, or is read aloud, has no end that could be waited for.
  await page.waitForTimeout(2000);
  const shot = join(workshop, `${name}.png`);
  await page.screenshot({ path: shot, animations: "disabled", caret: "hide" });
  const filter = "split[one][two];[one]palettegen[colors];[two][colors]paletteuse=dither=none";
  const args = ["-v", "error", "-y", "-i", shot, "-vf", filter, join(FOLDER, `${name}.png`)];
  await promisify(execFile)("ffmpeg", args);
  await context.close();
  await server.close();
}

await browser.close();
